/*
 * Adds the route parameters of the shop list and the product pages to RouteParams; both build on
 * ShopsParams, where currentEvent is optional.
 */
import type { EventRecord, FeatureRecord, ShopRecord } from '@/api/records';

type ShopsParams = { shops: ShopRecord[]; feature: FeatureRecord; currentEvent?: EventRecord | null };

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    ShopsContainer: ShopsParams;
    ProductsContainer: ShopsParams & {
      /** Which of the shops is shown first. */
      page: number;
      shop: ShopRecord | null;
    };
  }
}
