import { applyMiddleware, combineReducers, createStore, type Middleware } from 'redux';
import type { AppStore } from './hooks';
import type { AppMiddleware } from './middleware';
import type { RootState } from './RootState';
import { injectReducer, type AppAction, type Slice } from './slice';

type Slices = { [Key in keyof RootState]?: Slice<RootState[Key]> };

/** A store for tests, with only the slices and middlewares that a test is about. */
export function testStore(slices: Slices, middlewares: AppMiddleware[] = []) {
  const reducers = Object.entries(slices as Record<string, Slice<unknown>>).map(
    ([name, { initial, handlers }]) => [name, injectReducer(initial(), handlers)] as const,
  );
  return createStore(
    combineReducers(Object.fromEntries(reducers)),
    applyMiddleware(...(middlewares as unknown as Middleware[])),
  ) as unknown as AppStore;
}

/** What the slices see of a request action: that it was sent, its answer, its failure. */
export const begin = (action: AppAction) => ({ ...action, type: `${action.type}_REQUEST` });
export const answer = (action: AppAction, serverResponse: unknown) => ({
  ...action,
  type: action.isRSAA ? `${action.type}_SUCCESS` : action.type,
  serverResponse,
});
export const fail = (action: AppAction) => ({ ...action, type: `${action.type}_FAILURE`, error: 'Timeout' });
