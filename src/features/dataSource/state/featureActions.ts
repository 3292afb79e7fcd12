import type { FeatureRecord, ProductDataResponse, ProductRecord, SeatValue, ShopRecord } from '@/api/records';
import { PRODUCT_SOURCE_ENTITY } from '@/core/helpers/featureTypes';
import { inQuery, path, serverUrl } from '@/core/requests/path';
import type { Answered, Made, Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { forEntity, type SourceEntity } from './ofDataSource';

const { EVENT } = PRODUCT_SOURCE_ENTITY;

/**
 * The products and shops of an event or venue. A silent request shows neither a loader nor a failure. Not everything
 * is sold to every seat: without `userSeat` nobody can tell later which one the answer is for.
 */
export const loadProductsData = (
  entityId: string,
  entityType: SourceEntity = EVENT,
  silent = false,
  userSeat?: (SeatValue | null)[],
) => ({
  type: actionTypes.LOAD_PRODUCTS_DATA,
  url: serverUrl(path`/${entityType.urlParam}/${entityId}/productdata`),
  isRSAA: true,
  silent,
  userSeat,
  ...forEntity(entityId, entityType),
});

export const setEventProducts = (eventId: string, inBackground = false, isRSAA = true) => ({
  type: actionTypes.SET_EVENT_PRODUCTS,
  url: serverUrl(path`/events/${eventId}/products`),
  isRSAA,
  inBackground,
  ...forEntity(eventId, EVENT),
});

/** The shops of one kind: `type` is the `urlParam` of a feature type. */
const shopsUrl = (eventId: string, type: string) =>
  serverUrl(path`/events/${eventId}/productcategories${inQuery({ type })}`);

export const setFeatureToProducts = (eventId: string, type: string, featureId: string, isRSAA = true) => ({
  type: actionTypes.SET_FEATURE_TO_PRODUCTS,
  url: shopsUrl(eventId, type),
  isRSAA,
  featureId,
  ...forEntity(eventId, EVENT),
});
/** One of `maxFeatures` requests that renew the shops of an event's features. */
export const updateFeatures = (
  eventId: string,
  type: string,
  featureId: string,
  maxFeatures: number,
  index: number,
  inBg = false,
  isRSAA = true,
) => ({
  type: actionTypes.UPDATE_FEATURES,
  url: shopsUrl(eventId, type),
  isRSAA,
  featureId,
  maxFeatures,
  index,
  inBg,
  ...forEntity(eventId, EVENT),
});
export const loadSingleFeature = (eventId: string, type: string, feature: FeatureRecord) => ({
  type: actionTypes.LOAD_SINGLE_FEATURE,
  url: shopsUrl(eventId, type),
  isRSAA: true,
  feature,
  ...forEntity(eventId, EVENT),
});
export const setLastVisitedShop = (shopId: string | null) => ({
  type: actionTypes.SET_LAST_VISITED_SHOP,
  shopId,
});

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<typeof setLastVisitedShop>,
      Requested<typeof loadProductsData, ProductDataResponse>,
      Requested<typeof setFeatureToProducts, ShopRecord[]>,
      Requested<typeof updateFeatures, ShopRecord[]>,
      Requested<typeof loadSingleFeature, ShopRecord[]>,
      // With and without `isRSAA`.
      Answered<typeof setEventProducts, ProductRecord[]>,
      Omit<Requested<typeof setEventProducts, ProductRecord[]>, 'SET_EVENT_PRODUCTS'> {}
}
