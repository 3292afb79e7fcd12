/*
 * Defines the errorReducer part of the store, an Immutable Map that begins with no connection
 * error and neither an update nor an unlock required.
 */
import { Map, type MapOf } from 'immutable';
import type { FirstGenerationSlice } from '@/core/state/slice';

export type ErrorFields = {
  connectionOnStart: unknown;
  appUpdateRequired: boolean;
  appUnlockRequired: boolean;
};

declare module '@/core/state/RootState' {
  interface RootState {
    errorReducer: MapOf<ErrorFields>;
  }
}

export const errorReducer: FirstGenerationSlice<ErrorFields> = {
  initial: () => Map<ErrorFields>({ connectionOnStart: null, appUpdateRequired: false, appUnlockRequired: false }),
  handlers: {},
};
