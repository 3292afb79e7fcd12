import type { DataSourceRecord } from '@/api/records';
import type { Made } from '@/core/state/Actions';
import { createType } from '@/core/state/createType';
import type { RootState } from '@/core/state/RootState';
import type { Slice } from '@/core/state/slice';

export const MARKET_TYPES = {
  EVENT: { type: 'EVENT', urlParam: 'events' },
  VENUE: { type: 'VENUE', urlParam: 'venues' },
  SUBJECT: { type: 'SUBJECT', urlParam: 'subject' },
} as const;

export type MarketType = keyof typeof MARKET_TYPES;
export type MarketUrlParam = (typeof MARKET_TYPES)[MarketType]['urlParam'];

/** The event, venue or subject whose products and seats the bill uses. It doesn't follow the data source. */
type MarketState = {
  marketId: string | null;
  marketType: MarketType | null;
  marketInstance: DataSourceRecord | null;
  marketUrlParam: MarketUrlParam | null;
};

export const types = { SET_MARKET: createType('SET_MARKET', 'market') };

export const setMarket = (
  prevMarketId: string | null,
  marketId: string,
  marketType: MarketType,
  marketInstance: DataSourceRecord,
) => ({ type: types.SET_MARKET, payload: { prevMarketId, marketId, marketType, marketInstance } });

declare module '@/core/state/Actions' {
  interface Actions extends Made<typeof setMarket> {}
}
declare module '@/core/state/RootState' {
  interface RootState {
    market: MarketState;
  }
}

export const market: Slice<MarketState> = {
  initial: () => ({ marketId: null, marketType: null, marketInstance: null, marketUrlParam: null }),
  handlers: {
    [types.SET_MARKET]: (_, { payload: { marketId, marketType, marketInstance } }) => ({
      marketId,
      marketType,
      marketInstance,
      marketUrlParam: MARKET_TYPES[marketType].urlParam,
    }),
  },
};

export const getMarketId = (state: RootState) => state.market.marketId;
export const getMarketType = (state: RootState) => state.market.marketType;
export const getMarketInstance = (state: RootState) => state.market.marketInstance;
export const selectMarketUrlParam = (state: RootState) => state.market.marketUrlParam;
export const getSeatDeliveryFee = (state: RootState) => getMarketInstance(state)?.deliveryFee || 0;
export const getPickupDeliveryFee = (state: RootState) => getMarketInstance(state)?.pickupFee || 0;
export const getHomeDeliveryFee = (state: RootState) => getMarketInstance(state)?.homeDeliveryFee || 0;
