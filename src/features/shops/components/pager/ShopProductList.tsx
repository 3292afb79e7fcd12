/*
 * Turns a shop and the products of all shops into rows and sets the shop's header over them. The
 * list drives scrollY, and the header's shift is derived from it, so the two move together without
 * a new render. A shop with no rows gets a view that can load the products again.
 */
import { useMemo, type ReactNode } from 'react';
import { Animated, View } from 'react-native';
import type { ProductRecord, ShopRecord } from '@/api/records';
import { useReloadProducts } from '@/features/dataSource/hooks/useReloadProducts';
import { productRows } from '../../rules/productRows';
import { stylize } from '../productsPageStyles';
import { NoShopsView } from '../shopList/NoShopsView';
import { GrowingRows } from './GrowingRows';
import { headerHeight, headerShift } from './headerMotion';

type ShopProductListProps = {
  shop: ShopRecord;
  /** Of all shops. */
  products: ProductRecord[];
  /** Follows this shop's list. */
  scrollY: Animated.Value;
  /**
   * Made by the pager; here it is only placed and moved.
   */
  header: ReactNode;
};

/** One page of the pager: a shop's products, below a header that slides up as they are scrolled. */
export function ShopProductList({ shop, products, scrollY, header }: ShopProductListProps) {
  const reloadProducts = useReloadProducts();
  // Kept until the shop or the products change, so that GrowingRows, which is memoized, is not
  // rendered again for an equal list.
  const rows = useMemo(() => productRows(shop, products), [shop, products]);
  const translateY = useMemo(() => headerShift(scrollY), [scrollY]);
  // One height for both the header and the room left below it, or the first row would be covered
  // or stand apart from it.
  const height = headerHeight();

  return (
    <View style={stylize('pageContainer')}>
      <Animated.View style={[stylize('shopImageWrapper'), { height, transform: [{ translateY }] }]}>
        {header}
      </Animated.View>
      {rows.length > 0 ? (
        <GrowingRows shop={shop} rows={rows} scrollY={scrollY} top={height} />
      ) : (
        <View style={[stylize('productsListPageContainer'), { marginTop: height }]}>
          <NoShopsView loadProducts={reloadProducts} />
        </View>
      )}
    </View>
  );
}
