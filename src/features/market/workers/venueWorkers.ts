import { apiRequest } from '@/core/requests/apiRequest';
import { path, inQuery } from '@/core/requests/path';
import type { ActionOf } from '@/core/state/Actions';
import { put, read } from '@/core/state/workers/effects';
import { requestWorker } from '@/core/state/workers/requestWorker';
import { latest, type Watcher } from '@/core/state/workers/watch';
import { getWholeChainsTagged } from '../rules/getWholeChainsTagged';
import { selectVenueById, setToCache } from '../state/cache';
import { setWholeChainsTagged, types } from '../state/venueActions';

const getVenues = requestWorker(
  types.GET_VENUES,
  (state, { payload }) => apiRequest(state, 'GET', path`/venues${inQuery(payload.params)}`),
  {
    request: ({ payload }) => ({ page: payload.params.page }),
    success: (response, { payload }) => ({ response, page: payload.params.page }),
    failure: (error, { payload }) => ({ error, page: payload.params.page }),
    *beforeSuccess(response, { payload }) {
      // A list that is filtered by a tag holds only parts of the chains.
      if (payload.params.filter_tag) return;
      yield* put(
        setWholeChainsTagged(getWholeChainsTagged(Array.isArray(response) ? response : response?.items)),
      );
    },
  },
);

const addToFavorites = requestWorker(
  types.ADD_TO_FAVORITES,
  (state, { payload }) => apiRequest(state, 'PUT', path`/profile/venuedata`, payload),
  { callbackAlone: ['onFailure'] },
);

/** A star says nothing of the rest of the record, so the entry keeps its times. */
function* updateCachedVenue({ response }: ActionOf<typeof types.ADD_TO_FAVORITES.SUCCESS>) {
  const entry = response && (yield* read(selectVenueById(response.venueId)));
  if (entry) yield* put(setToCache('venues', entry.key, { ...entry.data, starred: response.starred }, entry));
}

const rateVenue = requestWorker(
  types.RATE_VENUE,
  (state, { payload }) => apiRequest(state, 'POST', path`/feedback`, payload),
  { callbackAlone: ['onFailure'] },
);

const getVenueCoupns = requestWorker(
  types.GET_VENUE_COUPONS,
  (state, { payload }) => apiRequest(state, 'GET', path`/venues/${payload.venueId}/coupons`),
  {
    success: (response, { payload }) => ({ payload: { response, venueId: payload.venueId } }),
    callbackAlone: ['onSuccess', 'onFailure'],
  },
);

export const venueWorkers: Watcher[] = [
  latest(types.GET_VENUES.START, getVenues),
  latest(types.ADD_TO_FAVORITES.START, addToFavorites),
  latest(types.ADD_TO_FAVORITES.SUCCESS, updateCachedVenue),
  latest(types.RATE_VENUE.START, rateVenue),
  latest(types.GET_VENUE_COUPONS.START, getVenueCoupns),
];
