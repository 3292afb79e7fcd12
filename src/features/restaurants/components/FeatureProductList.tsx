import { useMemo, useRef } from 'react';
import { FlatList } from 'react-native';
import type { ShopRecord } from '@/api/records';
import { useAppSelector } from '@/core/state/hooks';
import { selectProducts } from '@/features/dataSource/state/featureSelectors';
import { ProductCard } from '@/features/shops/components/productCard/ProductCard';
import { useBuy } from '@/features/shops/hooks/useBuy';
import { productsOf } from '../rules/productCategories';

type Props = {
  category: ShopRecord;
  /** The height of the tabs, which lie over the top of the list. */
  topRoom: number;
  onScrolled: (to: number, by: number) => void;
};

export function FeatureProductList({ category, topRoom, onScrolled }: Props) {
  const all = useAppSelector(selectProducts);
  const products = useMemo(() => productsOf(category, all), [category, all]);
  const buy = useBuy(category);
  const lastOffset = useRef(0);

  return (
    <FlatList
      data={products}
      renderItem={({ item }) => (
        <ProductCard product={item} productCategory={category.id} onAddToCart={buy} />
      )}
      contentContainerStyle={{ paddingTop: topRoom }}
      // Springing back from the end would count as a move up.
      bounces={false}
      // Few rows at a time, so that no frame has to wait for them.
      maxToRenderPerBatch={4}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent: { contentOffset } }) => {
        onScrolled(contentOffset.y, contentOffset.y - lastOffset.current);
        lastOffset.current = contentOffset.y;
      }}
    />
  );
}
