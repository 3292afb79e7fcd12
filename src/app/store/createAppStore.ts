import { applyMiddleware, createStore, type Middleware } from 'redux';
import createSagaMiddleware from 'redux-saga';
import type { AppStore } from '@/core/state/hooks';
import { logError } from '@/platform/logError';
import { middlewareList } from './middlewares';
import { createRootReducer } from './slices';
import { rootWatchers } from './workers';

/** The one store of the app. Call it after the start-up steps: its first values copy the configuration. */
export function createAppStore(): AppStore {
  const workerRunner = createSagaMiddleware({ onError: error => logError('Workers', error) });
  const store = createStore(
    createRootReducer(),
    applyMiddleware(...(middlewareList as unknown as Middleware[]), workerRunner),
  ) as unknown as AppStore;
  workerRunner.run(rootWatchers);
  return store;
}
