import { applyMiddleware, combineReducers, createStore, type Middleware } from 'redux';
import type { AppStore } from './hooks';
import type { AppMiddleware } from './middleware';
import type { RootState } from './RootState';
import { injectReducer, type Slice } from './slice';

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
