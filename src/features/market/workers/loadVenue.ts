import type { VenueRecord } from '@/api/records';
import { put, read } from '@/core/state/workers/effects';
import { isExpired, selectVenueById } from '../state/cache';
import { getMarketId, setMarket } from '../state/market';
import { getVenueRequest, getVenueSuccess, setVenueFromCache } from '../state/venueActions';
import { fetchAnew, keepInCache, marketPath, revalidate } from './throughCache';

function* enter(venue: VenueRecord) {
  yield* put(setMarket(yield* read(getMarketId), venue.id, 'VENUE', venue));
}

/** Makes a venue the market: at once from the cache, and again when the server has been asked. */
export function* loadVenue(venueId: string, refresh = false) {
  const entry = refresh ? undefined : yield* read(selectVenueById(venueId));
  if (entry) {
    yield* put(setVenueFromCache(entry.data));
    yield* enter(entry.data);
    if (!isExpired(entry.expiresAt)) return;
  }
  yield* put(getVenueRequest());
  const path = marketPath({ marketUrlParam: 'venues', marketId: venueId });
  const venue = entry ? yield* revalidate('venues', venueId, path) : yield* fetchAnew<VenueRecord>(path);
  yield* put(getVenueSuccess(venue));
  yield* enter(venue);
  yield* keepInCache('venues', venue.id, venue);
}
