import type { ProductDataResponse } from '@/api/records';
import type { Made } from '@/core/state/Actions';
import { typesOf } from '@/core/state/createType';
import { metaOf, type Callbacks } from '@/core/state/workers/callbacks';
import type { MarketUrlParam } from './market';

export const types = typesOf('products', {
  plain: ['SET_PRODUCTS_FROM_CACHE', 'RETRY_PRODUCTS'],
  requests: ['GET_PRODUCTS', 'GET_VENUE_FEATURE'],
});

export type MarketAddress = { marketId: string; marketUrlParam: MarketUrlParam };

export const getProducts = (
  marketId: string,
  marketUrlParam: MarketUrlParam,
  cache = true,
  callbacks?: Callbacks<void>,
) => ({
  type: types.GET_PRODUCTS.START,
  payload: { marketId, marketUrlParam },
  meta: { cache, ...metaOf(callbacks) },
});
export const getProductsRequest = (payload: MarketAddress) => ({ type: types.GET_PRODUCTS.REQUEST, payload });
export const getProductsSuccess = (response: ProductDataResponse, payload: MarketAddress) => ({
  type: types.GET_PRODUCTS.SUCCESS,
  response,
  payload,
});
export const getProductsFailure = (error: unknown, payload: MarketAddress) => ({
  type: types.GET_PRODUCTS.FAILURE,
  error,
  payload,
});
export const setProductsFromCache = (cachedProducts: ProductDataResponse, marketId: string) => ({
  type: types.SET_PRODUCTS_FROM_CACHE,
  payload: { cachedProducts, marketId },
});
export const retryProducts = (callbacks?: Callbacks<void>) => ({
  type: types.RETRY_PRODUCTS,
  meta: metaOf(callbacks),
});

/** The other fields, such as a date, go into the query. */
type FeatureQuery = { venueId: string; featureId: string } & Record<string, unknown>;

export const getVenueFeature = (payload: FeatureQuery, callbacks?: Callbacks<ProductDataResponse>) => ({
  type: types.GET_VENUE_FEATURE.START,
  payload,
  meta: metaOf(callbacks),
});
export const getVenueFeatureRequest = () => ({ type: types.GET_VENUE_FEATURE.REQUEST });
export const getVenueFeatureSuccess = (response: ProductDataResponse, payload: FeatureQuery) => ({
  type: types.GET_VENUE_FEATURE.SUCCESS,
  response,
  payload,
});
export const getVenueFeatureFailure = (error: unknown) => ({ type: types.GET_VENUE_FEATURE.FAILURE, error });

declare module '@/core/state/Actions' {
  interface Actions extends Made<
    | typeof getProducts
    | typeof getProductsRequest
    | typeof getProductsSuccess
    | typeof getProductsFailure
    | typeof setProductsFromCache
    | typeof retryProducts
    | typeof getVenueFeature
    | typeof getVenueFeatureRequest
    | typeof getVenueFeatureSuccess
    | typeof getVenueFeatureFailure
  > {}
}
