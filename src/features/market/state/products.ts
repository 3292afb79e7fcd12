import type { ProductDataResponse, ShopRecord } from '@/api/records';
import { RequestStatus } from '@/core/state/outcomes/requestStatus';
import type { RootState } from '@/core/state/RootState';
import type { Slice } from '@/core/state/slice';
import { uppercaseDelivery } from '@/features/dataSource/rules/deliveryTypes';
import { indexProducts } from '../rules/indexProducts';
import { mergeProductData } from '../rules/mergeProductData';
import { types } from './productsActions';

/** What one market sells: the one that was asked for last. */
type ProductsState = ReturnType<typeof indexProducts> & {
  data: ProductDataResponse;
  productsRequest: { status: RequestStatus; marketId: string | null };
  featureRequest: { status: RequestStatus };
};

declare module '@/core/state/RootState' {
  interface RootState {
    products: ProductsState;
  }
}

const { IDLE, REQUEST, SUCCESS, FAILURE } = RequestStatus;

const holding = (data: ProductDataResponse) => ({ data, ...indexProducts(data) });
const empty = (marketId: string | null): ProductsState => ({
  ...holding({ products: [], features: [] }),
  productsRequest: { status: IDLE, marketId },
  featureRequest: { status: IDLE },
});

const isAt = (state: ProductsState, marketId: string) => state.productsRequest.marketId === marketId;
const turnTo = (state: ProductsState, marketId: string) => (isAt(state, marketId) ? state : empty(marketId));

/** An answer for a market that has been left changes nothing. */
const settle = (state: ProductsState, marketId: string, status: RequestStatus, data?: ProductDataResponse) =>
  isAt(state, marketId)
    ? { ...state, ...(data && holding(data)), productsRequest: { status, marketId } }
    : state;

export const products: Slice<ProductsState> = {
  initial: () => empty(null),
  handlers: {
    [types.GET_PRODUCTS.REQUEST]: (state, { payload: { marketId } }) =>
      settle(turnTo(state, marketId), marketId, REQUEST),
    [types.GET_PRODUCTS.SUCCESS]: (state, { payload, response }) =>
      settle(state, payload.marketId, SUCCESS, response),
    [types.SET_PRODUCTS_FROM_CACHE]: (state, { payload }) =>
      settle(state, payload.marketId, SUCCESS, payload.cachedProducts),
    [types.GET_PRODUCTS.FAILURE]: (state, { payload }) => settle(state, payload.marketId, FAILURE),

    [types.GET_VENUE_FEATURE.START]: (state, { payload }) => turnTo(state, payload.venueId),
    [types.GET_VENUE_FEATURE.REQUEST]: state => ({ ...state, featureRequest: { status: REQUEST } }),
    [types.GET_VENUE_FEATURE.SUCCESS]: (state, { payload, response }) =>
      isAt(state, payload.venueId)
        ? {
            ...state,
            ...holding(mergeProductData(state.data, response)),
            featureRequest: { status: SUCCESS },
          }
        : state,
    [types.GET_VENUE_FEATURE.FAILURE]: state => ({ ...state, featureRequest: { status: FAILURE } }),
  },
};

const noShops: ShopRecord[] = [];
const noIds: string[] = [];

export const selectProductsList = (state: RootState) => state.products.products;
export const selectProductsById = (state: RootState) => state.products.productsById;
export const selectShopsById = (state: RootState) => state.products.shopsById;
/** Ids, not records. */
export const getCurrentShopProducts = (shopId: string) => (state: RootState) =>
  selectShopsById(state)[shopId]?.products ?? noIds;

export const getFeatureShopsByDelivery = (state: RootState, featureId: string | null, deliveryType: string) =>
  state.products.featuresById[featureId ?? '']?.shopsByDeliveryType[uppercaseDelivery(deliveryType)];
export const selectShopsByFeatureAndDeliveryType =
  (featureId: string | null, deliveryType: string) => (state: RootState) =>
    getFeatureShopsByDelivery(state, featureId, deliveryType) ?? noShops;
