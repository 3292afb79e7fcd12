/*
 * Holds the start state for features, the products and the shop visited last, and adds
 * `featureReducer` to the root state's type. Two of its fields are Immutable maps themselves, so
 * their values are reached through a second `get` or a `getIn`.
 */
import { List, Map, type MapOf } from 'immutable';
import type { FeatureRecord, ProductRecord, ShopRecord } from '@/api/records';
import type { FirstGenerationSlice } from '@/core/state/slice';

type UpdatingFeatures = { maxFeatures: number; uploadedFeatures: number; featuresUpdating: boolean };
type SourceEntity = { id: string | null; type: string | null };

export type FeatureFields = {
  selectedFeature: FeatureRecord | null;
  loadingFeatures: List<unknown>;
  featureToProducts: Map<string, unknown>;
  loadingError: unknown;
  updatingFeatures: MapOf<UpdatingFeatures>;
  lastVisitedShop: ShopRecord | null;
  failedFeature: unknown;
  singleLoadedFeature: unknown;
  products: List<ProductRecord>;
  productsLoading: boolean;
  /**
   * Starts as false, while `loadingError` starts as null: test either for truth, not against null.
   */
  productsLoadingError: unknown;
  /**
   * Id and type belong together, because an event and a venue can have the same id.
   */
  productsSourceEntity: MapOf<SourceEntity>;
};

declare module '@/core/state/RootState' {
  interface RootState {
    featureReducer: MapOf<FeatureFields>;
  }
}

export const featureReducer: FirstGenerationSlice<FeatureFields> = {
  // Builds the nested maps and lists along with the outer map on each call.
  initial: () =>
    Map<FeatureFields>({
      selectedFeature: null,
      loadingFeatures: List(),
      featureToProducts: Map(),
      loadingError: null,
      updatingFeatures: Map<UpdatingFeatures>({ maxFeatures: 0, uploadedFeatures: 0, featuresUpdating: false }),
      lastVisitedShop: null,
      failedFeature: null,
      singleLoadedFeature: null,
      products: List(),
      productsLoading: false,
      productsLoadingError: false,
      productsSourceEntity: Map<SourceEntity>({ id: null, type: null }),
    }),
  handlers: {},
};
