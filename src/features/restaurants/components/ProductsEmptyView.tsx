import { View } from 'react-native';
import { constants } from '@/core/helpers/constants';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { useReloadProducts } from '@/features/dataSource/hooks/useReloadProducts';
import { setEventProducts } from '@/features/dataSource/state/featureActions';
import { selectProductsLoading, selectUpdatingFeatures } from '@/features/dataSource/state/featureSelectors';
import { getProductsSourceEntity } from '@/features/dataSource/state/productsSource';
import { stylize as productsStyle } from '@/features/shops/components/productsPageStyles';
import { DropIn } from '@/ui/DropIn';
import { IconButton } from '@/ui/IconButton';
import { IconLibs } from '@/ui/IconLibs';
import { Loader } from '@/ui/Loader';
import { Text } from '@/ui/Text';
import { reloadFeatures } from '../rules/reloadFeatures';
import { stylize } from './productTabsStyles';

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
    <View style={stylize('emptyView')}>
      <DropIn style={stylize('emptyBlock')}>
        <View style={stylize('emptyIcon')}>
          {loading ? (
            <Loader size="large" />
          ) : (
            <IconButton
              aria-label={texts.reloadProducts}
              lib={IconLibs.MaterialIcon}
              name="refresh"
              size={100}
              color={constants.defaultBackground}
              onPress={reload}
            />
          )}
        </View>
        <Text style={productsStyle('emptyErrorText')}>{texts.reloadProducts}</Text>
      </DropIn>
    </View>
  );
}
