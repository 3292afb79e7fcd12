import type { ProductDataResponse, SeatMap, VenueRecord } from '@/api/records';
import { getConfiguredCacheLifespan } from '@/core/config/selectors';
import type { Made } from '@/core/state/Actions';
import { createType } from '@/core/state/createType';
import type { RootState } from '@/core/state/RootState';
import type { Slice } from '@/core/state/slice';

/** What each section holds. */
export type CacheSections = {
  events: unknown;
  venues: VenueRecord;
  subjects: unknown;
  products: ProductDataResponse;
  seats: SeatMap;
};
export type CacheSection = keyof CacheSections;

/** An expired entry stays: the server is asked whether it still holds. */
export type CacheEntry<Data = unknown> = {
  section: CacheSection;
  key: string;
  data: Data;
  expiresAt: number;
  receivedAt: number;
};
type CacheState = { [Section in CacheSection]: Record<string, CacheEntry<CacheSections[Section]>> };

export const CACHE_LIFE_TIME = 60000;

export const types = { SET: createType('SET', 'cache'), CLEAR_CACHE: createType('CLEAR_CACHE', 'cache') };

type Times = { lifespan?: number; expiresAt?: number; receivedAt?: number };

export const setToCache = (section: CacheSection, key: string, data: unknown, times: Times = {}) => ({
  type: types.SET,
  payload: {
    section,
    key,
    data,
    receivedAt: times.receivedAt || Date.now(),
    expiresAt: times.expiresAt || Date.now() + (times.lifespan || CACHE_LIFE_TIME),
  },
});
export const clearCache = () => ({ type: types.CLEAR_CACHE });

declare module '@/core/state/Actions' {
  interface Actions extends Made<typeof setToCache | typeof clearCache> {}
}
declare module '@/core/state/RootState' {
  interface RootState {
    cache: CacheState;
  }
}

const initial = (): CacheState => ({ events: {}, venues: {}, subjects: {}, products: {}, seats: {} });

export const cache: Slice<CacheState> = {
  initial,
  handlers: {
    [types.SET]: (state, { payload }) => ({
      ...state,
      [payload.section]: { ...state[payload.section], [payload.key]: payload },
    }),
    [types.CLEAR_CACHE]: initial,
  },
};

export const isExpired = (expiresAt: number) => expiresAt < Date.now();
export const getCacheLifespan = (state: RootState) => getConfiguredCacheLifespan(state) || CACHE_LIFE_TIME;

export const selectCacheEntry =
  <Section extends CacheSection>(section: Section, key: string) =>
  (state: RootState): CacheEntry<CacheSections[Section]> | undefined => {
    const entries: CacheState[Section] = state.cache[section];
    return Object.hasOwn(entries, key) ? entries[key] : undefined;
  };
export const selectVenueById = (id: string) => selectCacheEntry('venues', id);
export const selectSubjectById = (id: string) => selectCacheEntry('subjects', id);
export const selectProductsByMarketId = (id: string) => selectCacheEntry('products', id);
