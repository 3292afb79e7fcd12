import type { FeatureRecord, ShopRecord } from '@/api/records';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { routeTo } from '@/core/navigation/routeTo';
import type { RootState } from '@/core/state/RootState';
import { selectFeatureToProducts, selectLastVisitedShop } from '@/features/dataSource/state/featureSelectors';
import { selectCurrentEvent, selectDataSourceType } from '@/features/dataSource/state/mainSelectors';
import { prepareShops } from '../rules/prepareShops';

/** What a feature hands to the list of its shops, and to their pager. */
export type ShopRouteParams = {
  shops: ShopRecord[];
  /** The cart's guard reads it too. */
  feature: FeatureRecord;
};

/**
 * The page for a feature that sells products: the shops of its delivery type, or the products themselves where
 * there is only one shop or the guest has been in one of them. Null as long as the shops aren't known.
 */
export function shopsRoute(feature: FeatureRecord, state: RootState): RouteRecord | null {
  const shops = prepareShops(feature, selectFeatureToProducts(state));
  if (!shops) return null;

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
