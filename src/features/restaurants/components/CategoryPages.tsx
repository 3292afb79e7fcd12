import { useRef, useState, type ReactNode } from 'react';
import { Platform, View } from 'react-native';
import type { ShopRecord } from '@/api/records';
import type { PagerHandle } from '@/platform/Pager/contract';
import { Pager } from '@/platform/Pager/Pager';
import { useHidingTabs } from '../hooks/useHidingTabs';
import { hasProducts } from '../rules/productCategories';
import { CategoryTabs } from './CategoryTabs';
import { FeatureProductList } from './FeatureProductList';
import { ProductsEmptyView } from './ProductsEmptyView';
import { ProductTabs } from './ProductTabs';
import { stylize } from './productTabsStyles';

type Props = {
  categories: ShopRecord[];
  /** The category to begin with, if it is among them. */
  firstId: string | null;
  /** Stands above the categories' tabs, and hides with them. */
  deliveryTabs: ReactNode;
};

/** One list a category, under their tabs. An iPhone shows one list at a time; elsewhere they are swiped. */
export function CategoryPages({ categories, firstId, deliveryTabs }: Props) {
  const pager = useRef<PagerHandle>(null);
  const tabs = useHidingTabs();
  // By id: not every page has a tab, and a refresh may move the pages.
  const [chosenId, setChosenId] = useState(firstId);
  const ids = categories.map(({ id }) => id);
  const page = Math.max(0, chosenId === null ? 0 : ids.indexOf(chosenId));

  const show = (id: string | undefined) => {
    tabs.showAtOnce();
    setChosenId(id ?? null);
  };
  const listOf = (category?: ShopRecord) =>
    category && hasProducts(category) ? (
      <FeatureProductList
        key={category.id}
        category={category}
        topRoom={tabs.height}
        onScrolled={tabs.onScrolled}
      />
    ) : (
      <ProductsEmptyView key={category?.id} />
    );

  return (
    <View style={stylize('belowToolbar')}>
      {Platform.OS === 'ios' ? (
        listOf(categories[page])
      ) : (
        <Pager key={ids.join()} ref={pager} initialPage={page} onPageSelected={index => show(ids[index])}>
          {categories.map(listOf)}
        </Pager>
      )}
      <ProductTabs tabs={tabs}>
        {deliveryTabs}
        <CategoryTabs
          categories={categories}
          currentId={ids[page]}
          onSelect={id => {
            show(id);
            pager.current?.setPage(ids.indexOf(id));
          }}
        />
      </ProductTabs>
    </View>
  );
}
