import { useEffect, useId, useRef, useState } from 'react';
import { Platform, ScrollView, View, type LayoutRectangle } from 'react-native';
import type { ShopRecord } from '@/api/records';
import { windowSize } from '@/platform/windowSize/windowSize';
import { hasTab } from '../rules/productCategories';
import { CategoryTab } from './CategoryTab';

type Props = { categories: ShopRecord[]; currentId?: string; onSelect: (id: string) => void };

/** An iPhone moves the row only as far as the tab needs; elsewhere the tab comes to the left edge. */
const scrollFor = ({ x, width }: LayoutRectangle) =>
  Platform.OS === 'ios' ? Math.max(0, x + width - windowSize.get().width) : x;

export function CategoryTabs({ categories, currentId, onSelect }: Props) {
  const row = useRef<ScrollView>(null);
  const rowId = useId();
  const [places, setPlaces] = useState<Record<string, number>>({});
  const x = currentId === undefined ? undefined : places[currentId];
  useEffect(() => {
    if (x !== undefined) row.current?.scrollTo({ x });
  }, [x, currentId]);

  const tabs = categories.filter(hasTab);
  if (!tabs.length) return null;
  const idOf = ({ id }: ShopRecord) => `${rowId}-${encodeURIComponent(id)}`;
  // A list of tabs may hold nothing else, and an information button stands beside each: so it only names them.
  const owned = { 'aria-owns': tabs.map(idOf).join(' ') };
  return (
    <ScrollView ref={row} horizontal showsHorizontalScrollIndicator={false}>
      <View role="tablist" {...owned} />
      {tabs.map(category => (
        <CategoryTab
          key={category.id}
          id={idOf(category)}
          category={category}
          current={category.id === currentId}
          onPress={() => onSelect(category.id)}
          onLayout={({ nativeEvent: { layout } }) =>
            setPlaces(known => ({ ...known, [category.id]: scrollFor(layout) }))
          }
        />
      ))}
    </ScrollView>
  );
}
