import type { Dispatch } from 'redux';
import type { AppAction } from './Actions';
import type { RootState } from './RootState';

/** `dispatch` sends an action through the whole chain again, `next` only through the rest of it. */
export type AppMiddleware = (store: {
  getState: () => RootState;
  dispatch: Dispatch<AppAction>;
}) => (next: (action: AppAction) => unknown) => (action: AppAction) => unknown;
