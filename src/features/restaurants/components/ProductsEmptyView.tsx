import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { useReloadProducts } from '@/features/dataSource/hooks/useReloadProducts';
import { setEventProducts } from '@/features/dataSource/state/featureActions';
import { selectProductsLoading, selectUpdatingFeatures } from '@/features/dataSource/state/featureSelectors';
import { getProductsSourceEntity } from '@/features/dataSource/state/productsSource';
import { stylize } from '@/features/shops/components/productsPageStyles';
import { NoShopsView } from '@/features/shops/components/shopList/NoShopsView';
import { reloadFeatures } from '../rules/reloadFeatures';

/** Offers to load the shops anew; `withProducts` also what they sell. */
export function ProductsEmptyView({ withProducts }: { withProducts?: boolean }) {
  const dispatch = useAppDispatch();
  const source = useAppSelector(getProductsSourceEntity);
  const loading = useAppSelector(
    state => selectProductsLoading(state) || selectUpdatingFeatures(state).featuresUpdating,
  );
  const reloadAtOnce = useReloadProducts();

  const reload = () => {
    // Only events have requests for the parts.
    if (source?.type !== 'EVENT') return reloadAtOnce();
    reloadFeatures(source.record).forEach(request => dispatch(request));
    if (withProducts) dispatch(setEventProducts(source.id));
  };

  return (
    <NoShopsView loadProducts={reload} productsLoading={loading} textStyle={stylize('emptyErrorText')} />
  );
}
