import { call, takeEvery, takeLatest, throttle, type ForkEffect } from 'redux-saga/effects';
import { reportError } from '@/platform/reportError';
import type { AppAction } from './slice';

/** Waits for actions and starts a worker for each; runs for the life of the app. */
export type Watcher = () => Generator<unknown, void>;
/** What is done for one action: a generator of effects, or a plain (async) function. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each worker names the fields that it reads
export type Worker = (action: any) => unknown;
type Types = string | string[];

/** An exception ends this one run; the watcher and all other workers go on. */
const guarded = (worker: Worker) =>
  function* guardedWorker(action: AppAction) {
    try {
      yield call(worker, action);
    } catch (error) {
      reportError(`Worker of ${action.type}`, error);
    }
  };

const watcher = (start: () => ForkEffect): Watcher =>
  function* watch() {
    yield start();
  };

/** A newer action ends the worker that still runs for an older one. */
export const latest = (types: Types, worker: Worker) => watcher(() => takeLatest(types, guarded(worker)));

/** One worker an action, side by side. */
export const every = (types: Types, worker: Worker) => watcher(() => takeEvery(types, guarded(worker)));

/** At most one worker per `ms`; of the actions in between only the last one counts. */
export const throttled = (ms: number, types: Types, worker: Worker) =>
  watcher(() => throttle(ms, types, guarded(worker)));
