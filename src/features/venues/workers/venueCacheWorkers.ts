/*
 * Keeps the venue cache in step with the store: loaded venues go in, stars are copied over, and a
 * reload empties it.
 */
import type { ActionOf } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { every, type Watcher } from '@/core/state/workers/watch';
import { cacheVenue, clearVenueCache, _findCachedVenue } from '../state/venueCache';

function cacheStar({ serverResponse: reply }: ActionOf<'STAR_VENUE_SUCCESS'>) {
  // Nothing is stored for a venue that is missing or has expired. Storing the changed copy starts
  // its lifetime anew.
  const cached = reply && _findCachedVenue(reply.venueId);
  if (cached) cacheVenue({ ...cached, starred: reply.starred });
}

export const venueCacheWorkers: Watcher[] = [
  every(actionTypes.LOAD_VENUE_SUCCESS, ({ serverResponse }) => serverResponse && cacheVenue(serverResponse)),
  every(actionTypes.STAR_VENUE_SUCCESS, cacheStar),
  every(actionTypes.RELOAD_APP, clearVenueCache),
];
