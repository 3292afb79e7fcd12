import { Fragment, type ReactNode } from 'react';
import { SidewaysRow } from '@/ui/rows/SidewaysRow';
import { stylize } from './moravelStyles';

type HorizontalCardListProps<Item> = { items: Item[]; renderItem: (item: Item, index: number) => ReactNode };

export function HorizontalCardList<Item extends { id: string }>({
  items,
  renderItem,
}: HorizontalCardListProps<Item>) {
  return (
    <SidewaysRow contentContainerStyle={stylize('list')}>
      {items.map((item, index) => (
        <Fragment key={item.id}>{renderItem(item, index)}</Fragment>
      ))}
    </SidewaysRow>
  );
}
