import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import type { FirstGenerationSlice } from '@/core/state/slice';

/** What the server's refusals say about the app as a whole. */
type ErrorFields = {
  connectionOnStart: null;
  appUpdateRequired: boolean;
  appUnlockRequired: boolean;
};

declare module '@/core/state/RootState' {
  interface RootState {
    errorReducer: MapOf<ErrorFields>;
  }
}

const initial = () =>
  mapOf<ErrorFields>({ connectionOnStart: null, appUpdateRequired: false, appUnlockRequired: false });

export const errorReducer: FirstGenerationSlice<ErrorFields> = {
  initial,
  handlers: {
    [actionTypes.INVOKE_APP_UPDATE_REQUIRED]: state => state.set('appUpdateRequired', true),
    [actionTypes.SET_UNLOCK_APP_STATUS]: (state, { appUnlockRequired }) =>
      state.set('appUnlockRequired', appUnlockRequired),
    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial()),
  },
};

export const setUnLockAppStatus = (appUnlockRequired = false, isAppStartDataLoaded = true) => ({
  type: actionTypes.SET_UNLOCK_APP_STATUS,
  appUnlockRequired,
  isAppStartDataLoaded,
});
export const invokeAppUpdateReuired = () => ({ type: actionTypes.INVOKE_APP_UPDATE_REQUIRED });

// A refusal of the server makes these too, with other fields than the creators': see `statusActionTable`.
declare module '@/core/state/Actions' {
  interface Actions {
    SET_UNLOCK_APP_STATUS: { appUnlockRequired: boolean; isAppStartDataLoaded?: boolean };
    INVOKE_APP_UPDATE_REQUIRED: { error?: unknown };
  }
}
