/*
 * Holds the typed code and the state of its request in one slice, with a selector for each. A
 * request goes from idle to loading and then to data or an error, and each of its handlers starts
 * from `idle`, so nothing of an earlier attempt remains.
 */
import type { ActionCodeResult } from '@/api/records';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { statusOfFlags } from '@/core/state/outcomes/requestStatus';
import type { RootState } from '@/core/state/RootState';
import type { FirstGenerationSlice } from '@/core/state/slice';

type SendCode = { loading: boolean; data: ActionCodeResult | null; error: boolean };

/** `code` is what the guest is typing. */
type CodesFields = { code: string; sendCodeRequest: SendCode };

declare module '@/core/state/RootState' {
  interface RootState {
    codesReducer: MapOf<CodesFields>;
  }
}

/**
 * Shared by the handlers, which spread it into a new object and never change it.
 */
const idle: SendCode = { loading: false, data: null, error: false };
const initial = () => mapOf<CodesFields>({ code: '', sendCodeRequest: idle });

export const codesReducer: FirstGenerationSlice<CodesFields> = {
  initial,
  handlers: {
    [actionTypes.SET_CODE]: (state, { code }) => state.set('code', code),
    // Replacing the record whole drops an old result or error as soon as a new attempt starts.
    [actionTypes.SEND_CODE_REQUEST]: state => state.set('sendCodeRequest', { ...idle, loading: true }),
    [actionTypes.SEND_CODE_SUCCESS]: (state, { serverResponse: data }) =>
      state.set('sendCodeRequest', { ...idle, data }),
    // `code` is left untouched here, so after a failure the guest can correct what was typed.
    [actionTypes.SEND_CODE_FAILURE]: state => state.set('sendCodeRequest', { ...idle, error: true }),
    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial()),
  },
};

export const selectCode = (state: RootState) => state.codesReducer.get('code');
/**
 * Folds the three fields into one status, which `CodesInputPage` reads for its button, for the
 * guard in `send` and for the outcome hook.
 */
export const selectSendCodeStatus = (state: RootState) => {
  const { loading, data, error } = state.codesReducer.get('sendCodeRequest');
  return statusOfFlags(loading, data, error);
};
