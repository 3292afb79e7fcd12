import {
  applyMiddleware,
  combineReducers,
  createStore,
  type Middleware,
  type ReducersMapObject,
} from 'redux';
import type { ActionType, AppAction } from './Actions';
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
    combineReducers(Object.fromEntries(reducers) as ReducersMapObject),
    applyMiddleware(...(middlewares as unknown as Middleware[])),
  ) as unknown as AppStore;
}

type Sent = { type: ActionType; isRSAA?: boolean; url?: unknown };
const outcome = (action: Sent, ending: string, fields?: object) =>
  ({ ...action, type: action.type + ending, ...fields }) as unknown as AppAction;

/** What the slices see of a request action: that it was sent, its answer (of any shape), its failure. */
export const begin = (action: Sent) => outcome(action, '_REQUEST');
export const answer = (action: Sent, serverResponse: unknown) =>
  outcome(action, action.isRSAA ? '_SUCCESS' : '', { serverResponse });
export const fail = (action: Sent) => outcome(action, '_FAILURE', { error: 'Timeout' });
