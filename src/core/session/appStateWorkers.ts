import { eventChannel } from 'redux-saga';
import { call, put, read, takeFrom } from '@/core/state/workers/effects';
import { latest, type Watcher } from '@/core/state/workers/watch';
import { appState } from '@/platform/appState/appState';
import type { AppStateName } from '@/platform/appState/contract';
import { setAppState, types } from './appActions';
import { getAppState } from './selectors';

/** Reports whether the guest has the app in front: now, and whenever that changes. */
function* reportAppState() {
  yield* put(setAppState(appState.get()));
  const changes = eventChannel<AppStateName>(tell => appState.onChange(tell));
  try {
    while (true) {
      const now = yield* takeFrom(changes);
      const before = yield* read(getAppState);
      yield* put(setAppState(now, before));
    }
  } finally {
    yield* call(changes.close);
  }
}

export const appStateWorkers: Watcher[] = [latest(types.INIT, reportAppState)];
