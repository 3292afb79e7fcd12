import { apiRequest } from '@/core/requests/apiRequest';
import { fetchData, type FetchResult } from '@/core/requests/fetchData';
import { getIfModifiedSinceHeader } from '@/core/requests/getHeaders';
import { path, type Path } from '@/core/requests/path';
import { inSession } from '@/core/session/sessionNumber';
import { call, put, read } from '@/core/state/workers/effects';
import {
  getCacheLifespan,
  isExpired,
  selectCacheEntry,
  setToCache,
  type CacheSection,
  type CacheSections,
} from '../state/cache';
import type { MarketAddress } from '../state/productsActions';

/* The rule that venues, products and seats share: fresh data are used as they are, expired ones are checked. */

export const marketPath = ({ marketUrlParam, marketId }: MarketAddress) =>
  path`/${marketUrlParam}/${marketId}`;

export function* readFresh<Section extends CacheSection>(section: Section, key: string) {
  const entry = yield* read(selectCacheEntry(section, key));
  return entry && !isExpired(entry.expiresAt) ? entry.data : undefined;
}

function* ask<Data>(address: Path, since?: number) {
  const { url, options } = yield* read(state => apiRequest(state, 'GET', address));
  const headers = {
    ...options.headers,
    ...(since ? { 'If-Modified-Since': getIfModifiedSinceHeader(since) } : {}),
  };
  return yield* inSession(call(fetchData<Data>, url, { ...options, headers }));
}

function recordOf<Data>({ http, response }: FetchResult<Data>) {
  if (!response || typeof response !== 'object') throw { http, error: 'The reply holds no record' };
  return response;
}

/** Asks whatever the cache holds. */
export function* fetchAnew<Data>(address: Path) {
  return recordOf(yield* ask<Data>(address));
}

/** The server's reply, or the cached data where it says that they still hold. */
export function* revalidate<Section extends CacheSection>(section: Section, key: string, address: Path) {
  const held = selectCacheEntry(section, key);
  const result = yield* ask<CacheSections[Section]>(address, (yield* read(held))?.receivedAt);
  if (result.http.response.status !== 304) return recordOf(result);
  // The cache may have been cleared meanwhile.
  return (yield* read(held))?.data ?? (yield* fetchAnew<CacheSections[Section]>(address));
}

/** The entry's lifespan begins now. */
export function* keepInCache<Section extends CacheSection>(
  section: Section,
  key: string,
  data: CacheSections[Section],
) {
  yield* put(setToCache(section, key, data, { lifespan: yield* read(getCacheLifespan) }));
}
