import { createSelector } from 'reselect';
import type { FeatureRecord, ProductRecord, ShopRecord } from '@/api/records';
import { groupBy } from '@/core/helpers/keyBy';
import type { RootState } from '@/core/state/RootState';
import { uppercaseDelivery } from '@/features/dataSource/rules/deliveryTypes';
import { selectProductsById, selectShopsById } from './products';

/* What only a screen would ask of the products. What the workers read stands beside the slice. */

const noShops: Record<string, ShopRecord> = {};
const noFeature: Partial<FeatureRecord> = {};

export const selectProductsRequest = (state: RootState) => state.products.productsRequest;
export const selectProductsRequestStatus = (state: RootState) => selectProductsRequest(state).status;
export const selectProductsRequestMarketId = (state: RootState) => selectProductsRequest(state).marketId;
export const selectFeatureRequest = (state: RootState) => state.products.featureRequest;
export const selectFeatureRequestStatus = (state: RootState) => selectFeatureRequest(state).status;

export const selectProductsByCategory = (state: RootState) => state.products.productsByCategory;

export const selectShopByShopId = (shopId: string) => (state: RootState) => selectShopsById(state)[shopId];
export const selectParamByShopId =
  <Param extends keyof ShopRecord>(shopId: string, param: Param) =>
  (state: RootState) =>
    selectShopsById(state)[shopId]?.[param];

export const selectFeaturesShops = (state: RootState) => state.products.featuresShops;
export const selectFeaturesById = (state: RootState) => state.products.featuresById;
export const selectFeatureById = (featureId: string) => (state: RootState) =>
  selectFeaturesById(state)[featureId]?.feature ?? noFeature;

export const selectFeatureShopsByDeliveryAndId =
  (featureId: string, deliveryType: string) => (state: RootState) =>
    selectFeaturesById(state)[featureId]?.shopsByDeliveryAndId[uppercaseDelivery(deliveryType)] ?? noShops;
export const selectFeatureShopByDeliveryAndId =
  (featureId: string, deliveryType: string, shopId: string) => (state: RootState) =>
    selectFeatureShopsByDeliveryAndId(featureId, deliveryType)(state)[shopId];

/** A shop's products by category, and all of them under the empty text. */
export const selectProductsGroupedByCategory = (featureId: string, deliveryType: string, shopId: string) =>
  createSelector(
    [selectFeatureShopByDeliveryAndId(featureId, deliveryType, shopId), selectProductsById],
    (shop, productsById): Record<string, ProductRecord[]> => {
      const all = (shop?.products ?? []).flatMap(id => productsById[id] ?? []);
      return { '': all, ...groupBy(all, ({ category }) => category) };
    },
  );
