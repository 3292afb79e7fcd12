/*
 * On INIT, a saga stores the current app state, then turns the platform's change callbacks into a
 * channel and passes each change on to the store.
 */
import { eventChannel } from 'redux-saga';
import { call, put, select, take } from 'redux-saga/effects';
import { getAppState } from '@/core/config/selectors';
import { latest, type Watcher } from '@/core/state/workers/watch';
import { appState } from '@/platform/appState/appState';
import type { AppStateName } from '@/platform/appState/contract';
import { setAppState, types } from '../state/appActions';

/** Reports whether the guest has the app in front: now, and whenever that changes. */
function* reportAppState() {
  yield put(setAppState(appState.get()));
  const changes = eventChannel<AppStateName>(tell => appState.onChange(tell));
  try {
    while (true) {
      const now: AppStateName = yield take(changes);
      // Read before the put below, after which the store may hold the new state.
      const before: string | null = yield select(getAppState);
      yield put(setAppState(now, before));
    }
  } finally {
    // The loop has no end of its own, so this runs on cancellation or an error; closing the
    // channel calls the unsubscribe function that onChange returned.
    yield call(changes.close);
  }
}

export const appStateWorkers: Watcher[] = [latest(types.INIT, reportAppState)];
