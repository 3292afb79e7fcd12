import { Map } from 'immutable';
import { TYPE_PROFILEUPDATED } from '@/api/pushTypes';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { setFields } from '@/core/state/maps/setFields';
import type { FirstGenerationSlice } from '@/core/state/slice';

type SignUpFields = {
  emailVerifying: boolean;
  emailVerifyingError: boolean;
  /** Where the verification message went. */
  emailSent: string | null;
  /** Turns true when a message has been sent again, and false once the guest has been told. */
  emailReSent: boolean;
  /** How often sending it again has failed. */
  failedReSends: number;
  emailText: string;
  emailTextValid: boolean;
  loginResponse: Map<string, unknown>;
  /** The server has told that the address is confirmed. */
  verifyingPnFound: boolean;
  /** From when on to look for that notice; null while there is nothing to look for. */
  verifyPnSearchTime: number | null;
  termsAccepted: boolean;
  fbVerifying?: boolean;
  fbVerifyingError?: boolean;
};

declare module '@/core/state/RootState' {
  interface RootState {
    signUpReducer: MapOf<SignUpFields>;
  }
}

const initial = () =>
  mapOf<SignUpFields>({
    emailVerifying: false,
    emailVerifyingError: false,
    emailSent: null,
    emailReSent: false,
    failedReSends: 0,
    emailText: '',
    emailTextValid: false,
    loginResponse: Map(),
    verifyingPnFound: false,
    verifyPnSearchTime: null,
    termsAccepted: false,
  });

type Notice = { data?: { tavlero?: { type?: string } } } | null;

const tellsOfNewProfile = (notices: unknown) =>
  Array.isArray(notices) &&
  notices.some((notice: Notice) => notice?.data?.tavlero?.type === TYPE_PROFILEUPDATED);

const verifyingFailed = (state: MapOf<SignUpFields>) =>
  setFields(state, { emailVerifying: false, emailVerifyingError: true });

export const signUpReducer: FirstGenerationSlice<SignUpFields> = {
  initial,
  handlers: {
    [actionTypes.SET_TERMS_ACCEPT]: (state, { isAccept }) => state.set('termsAccepted', isAccept),
    [actionTypes.SET_EMAIL]: (state, { email }) => state.set('emailText', email),
    [actionTypes.SET_EMAIL_VALID]: (state, { isValid }) => state.set('emailTextValid', isValid),

    [actionTypes.VERIFY_EMAIL_REQUEST]: state =>
      setFields(state, { emailVerifying: true, emailVerifyingError: false, verifyPnSearchTime: null }),
    [actionTypes.VERIFY_EMAIL_SUCCESS]: (state, { serverResponse }) =>
      serverResponse
        ? setFields(state, {
            emailVerifying: false,
            emailVerifyingError: false,
            emailSent: serverResponse.email,
            verifyPnSearchTime: serverResponse.lastPNTime,
          })
        : verifyingFailed(state),
    [actionTypes.VERIFY_EMAIL_FAILURE]: verifyingFailed,
    [actionTypes.SET_VERIFIED_EMAIL_SENT]: (state, { email }) => state.set('emailSent', email),
    [actionTypes.UNSET_VERIFIED_EMAIL_SENT]: state => state.set('emailSent', null),
    [actionTypes.RE_SEND_VERIFY]: (state, { error }) =>
      error
        ? state.update('failedReSends', count => count + 1)
        : state.update('emailReSent', reSent => !reSent),

    [actionTypes.SEARCH_SIGN_UP_PN_REQUEST]: state => state.set('verifyingPnFound', false),
    [actionTypes.SEARCH_SIGN_UP_PN_SUCCESS]: (state, { serverResponse }) =>
      tellsOfNewProfile(serverResponse) ? state.set('verifyingPnFound', true) : state,

    [actionTypes.LOG_IN_REQUEST]: state => setFields(state, { fbVerifying: true, fbVerifyingError: false }),
    [actionTypes.LOG_IN_SUCCESS]: (state, { serverResponse }) =>
      setFields(state, { fbVerifying: false, fbVerifyingError: false }).update('loginResponse', response =>
        response.merge(serverResponse ?? {}),
      ),
    [actionTypes.LOG_IN_FAILURE]: state => setFields(state, { fbVerifying: false, fbVerifyingError: true }),

    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial()),
  },
};
