import { selectScanPrefix } from '@/core/config/selectors';
import { storageSet } from '@/core/helpers/storage/storageSet';
import { path } from '@/core/requests/path';
import { inSession } from '@/core/session/sessionNumber';
import type { ActionOf } from '@/core/state/Actions';
import { call, put, read } from '@/core/state/workers/effects';
import { latest, type Watcher } from '@/core/state/workers/watch';
import { keepInCache, marketPath, readFresh, revalidate } from '@/features/market/workers/throughCache';
import { storage } from '@/platform/storage/storage';
import { parseSeatPath } from '../rules/seatPathText';
import * as actions from '../state/newerSeatActions';
import { types } from '../state/newerSeatActions';

const keyOf = (venueId: string) => read(state => selectScanPrefix(state) + venueId);

function* readStoredPath(venueId: string | null) {
  if (!venueId) return [];
  const key = yield* keyOf(venueId);
  return parseSeatPath(yield* inSession(call(() => storage.getItem(key).catch(() => null))));
}

export function* restoreSeatPath(venueId: string | null) {
  yield* put(actions.restoreSeatFromStorage(yield* readStoredPath(venueId), venueId));
}

function* getSeatsData({ payload }: ActionOf<typeof types.GET_SEATS.START>) {
  const { marketId, venueId } = payload;
  try {
    const fresh = yield* readFresh('seats', marketId);
    if (fresh) {
      const seatPath = yield* readStoredPath(venueId);
      yield* put(actions.getSeatsRequest());
      yield* put(actions.setSeatsFromCache(venueId, fresh, seatPath));
      return;
    }
    yield* put(actions.getSeatsRequest());
    const seatMap = yield* revalidate('seats', marketId, path`${marketPath(payload)}/seatmap`);
    yield* put(actions.getSeatsSuccess(seatMap, { ...payload, seatPath: yield* readStoredPath(venueId) }));
    yield* keepInCache('seats', marketId, seatMap);
  } catch (error) {
    yield* put(actions.getSeatsFailure(error, payload));
  }
}

function* retrySeatsData() {
  const { marketId, marketType, marketUrlParam } = yield* read(state => state.market);
  // A failure has made the slice forget its venue; without one, no seat would be restored or kept.
  const venueId = (yield* read(state => state.seats.venueId)) ?? (marketType === 'VENUE' ? marketId : null);
  if (marketId && marketUrlParam) yield* put(actions.getSeats(marketId, marketUrlParam, venueId));
}

function* confirmSeat() {
  const { venueId, seatPath } = yield* read(state => state.seats);
  if (venueId) yield* call(storageSet, yield* keyOf(venueId), JSON.stringify(seatPath));
}

export const seatsWorkers: Watcher[] = [
  latest(types.GET_SEATS.START, getSeatsData),
  latest(types.RETRY_SEATS, retrySeatsData),
  latest(types.CONFIRM_SEAT, confirmSeat),
];
