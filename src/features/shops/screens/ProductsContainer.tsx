import type { ShopRecord } from '@/api/records';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppSelector } from '@/core/state/hooks';
import { selectFeaturesLoadingError } from '@/features/dataSource/state/featureSelectors';
import { ShopPager } from '../components/pager/ShopPager';
import { useFeatureShops } from '../hooks/useFeatureShops';
import type { ShopRouteParams } from '../navigation/shopsRoute';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    ProductsContainer: ShopRouteParams & {
      /** Which of the shops is shown first, unless `shop` says. */
      page: number;
      shop: ShopRecord | null;
    };
  }
}

/** The products of a feature's shops, kept in step with the store. */
export function ProductsContainer({ route }: ScreenProps<'ProductsContainer'>) {
  const failed = useAppSelector(selectFeaturesLoadingError);
  const shops = useFeatureShops(route.feature, route.shops, !failed);
  return (
    <ShopPager
      shops={shops}
      first={route.shop ?? route.shops[Math.max(route.page, 0)]}
      feature={route.feature}
    />
  );
}
