import type { ActionOf } from '@/core/state/Actions';
import { put } from '@/core/state/workers/effects';
import { latest, type Watcher } from '@/core/state/workers/watch';
import { getProducts } from '@/features/market/state/productsActions';
import { getVenueFailure, types } from '@/features/market/state/venueActions';
import { loadVenue } from '@/features/market/workers/loadVenue';
import { getSeats } from '@/features/seats/state/newerSeatActions';
import { restoreSeatPath } from '@/features/seats/workers/seatsWorkers';

/** A venue, then what it sells and where its guests sit. */
function* getVenue({ payload: { venueId }, meta }: ActionOf<typeof types.GET_VENUE.START>) {
  try {
    yield* loadVenue(venueId, meta.refresh);
    meta.onSuccess?.();
    yield* put(getProducts(venueId, 'venues'));
    yield* restoreSeatPath(venueId);
    yield* put(getSeats(venueId, 'venues', venueId));
  } catch (error) {
    yield* put(getVenueFailure(error));
    meta.onFailure?.(error);
  }
}

export const marketWorkers: Watcher[] = [latest(types.GET_VENUE.START, getVenue)];
