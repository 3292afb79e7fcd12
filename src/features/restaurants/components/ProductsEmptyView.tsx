/*
 * Connects the shared view for missing shops to the store's loading state and to the hook that
 * requests the products.
 */
import { useAppSelector } from '@/core/state/hooks';
import { useReloadProducts } from '@/features/dataSource/hooks/useReloadProducts';
import { selectProductsLoading } from '@/features/dataSource/state/featureSelectors';
import { stylize } from '@/features/shops/components/productsPageStyles';
import { NoShopsView } from '@/features/shops/components/shopList/NoShopsView';

/** Offers to load the shops and their products anew. */
export function ProductsEmptyView() {
  // Both hooks are called among the props, so nothing may return before this point on some renders
  // only.
  return (
    <NoShopsView
      loadProducts={useReloadProducts()}
      productsLoading={useAppSelector(selectProductsLoading)}
      textStyle={stylize('emptyErrorText')}
    />
  );
}
