import { useCallback } from 'react';
import type { ProductRecord, ShopRecord } from '@/api/records';
import { useAppDispatch } from '@/core/state/hooks';
import { optionValuesOf } from '@/features/cart/rules/optionValuesOf';
import { addToCart, setProductWithOptions } from '@/features/cart/state/cartActions';

/** What a buy button of this shop does: a product that offers a choice asks for it first. */
export function useBuy(shop: ShopRecord) {
  const dispatch = useAppDispatch();
  return useCallback(
    (product: ProductRecord) =>
      void dispatch(
        optionValuesOf(product).length > 0
          ? setProductWithOptions({ ...product, shop })
          : addToCart(product, shop),
      ),
    [dispatch, shop],
  );
}
