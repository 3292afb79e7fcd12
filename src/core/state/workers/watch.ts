import { call, takeEvery, takeLatest, throttle, type ForkEffect } from 'redux-saga/effects';
import { logError } from '@/platform/logError';
import type { ActionOf, ActionType } from '../Actions';

/** Waits for actions and starts a worker for each; runs for the life of the app. */
export type Watcher = () => Generator<unknown, void>;
/** What is done for one action: a generator of effects, or a plain (async) function. */
export type Worker<Type extends ActionType> = (action: ActionOf<Type>) => unknown;

/** An exception ends this one run; the watcher and all other workers go on. */
const guarded = <Type extends ActionType>(worker: Worker<Type>) =>
  function* guardedWorker(action: ActionOf<Type>) {
    try {
      yield call(worker, action);
    } catch (error) {
      logError(`Worker of ${action.type}`, error);
    }
  };

const watcher = (start: () => ForkEffect): Watcher =>
  function* watch() {
    yield start();
  };

/** A newer action ends the worker that still runs for an older one. */
export const latest = <Type extends ActionType>(types: Type | Type[], worker: Worker<NoInfer<Type>>) =>
  watcher(() => takeLatest(types, guarded(worker)));

/** One worker an action, side by side. */
export const every = <Type extends ActionType>(types: Type | Type[], worker: Worker<NoInfer<Type>>) =>
  watcher(() => takeEvery(types, guarded(worker)));

/** At most one worker per `ms`; of the actions in between only the last one counts. */
export const throttled = <Type extends ActionType>(
  ms: number,
  types: Type | Type[],
  worker: Worker<NoInfer<Type>>,
) => watcher(() => throttle(ms, types, guarded(worker)));
