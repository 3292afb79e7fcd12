import type { FeatureRecord } from '@/api/records';
import { sortByAlphabet } from '@/core/helpers/helpers';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { routeTo } from '@/core/navigation/routeTo';
import type { RootState } from '@/core/state/RootState';
import { sameDeliveryType } from '@/features/dataSource/rules/deliveryTypes';
import { deliveryTypeOf } from '@/features/dataSource/rules/featureTarget';
import { selectFeatureShops, selectLastVisitedShop } from '@/features/dataSource/state/featureSelectors';
import { selectCurrentEvent, selectDataSourceType } from '@/features/dataSource/state/mainSelectors';

/**
 * The page for a feature that sells products: the shops of its delivery type, or the products themselves where
 * there is only one shop or the guest has been in one of them. Null as long as the shops aren't known.
 */
export function shopsRoute(feature: FeatureRecord, state: RootState): RouteRecord | null {
  const known = selectFeatureShops(state, feature.id);
  if (!known) return null;

  const shops = known
    .filter(({ deliveryType }) => sameDeliveryType(deliveryType, deliveryTypeOf(feature)))
    .sort((one, other) => sortByAlphabet(one.name, other.name));
  const params = {
    shops,
    feature,
    ...(selectDataSourceType(state) === 'EVENT' && { currentEvent: selectCurrentEvent(state) }),
  };
  const visited = shops.findIndex(({ id }) => id === selectLastVisitedShop(state));
  if (visited < 0 && shops.length !== 1) return routeTo('ShopsContainer', params);
  return routeTo('ProductsContainer', {
    ...params,
    page: Math.max(visited, 0),
    shop: shops[visited] ?? null,
  });
}
