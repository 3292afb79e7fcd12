import type { Notice, UserProfile } from '@/api/records';
import { path, serverUrl } from '@/core/requests/path';
import type { Answered, Made, Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';

export const setTermsAccept = (isAccept: boolean) => ({ type: actionTypes.SET_TERMS_ACCEPT, isAccept });
export const setEmail = (email: string) => ({ type: actionTypes.SET_EMAIL, email });
export const setEmailValid = (isValid: boolean) => ({ type: actionTypes.SET_EMAIL_VALID, isValid });

/** Has the server write to the address; the guest confirms it by the link in that message. */
export const verifyEmail = (payload: {
  email: string;
  termsAcceptedVersion?: UserProfile['currentTermsVersion'] | null;
}) => ({
  type: actionTypes.VERIFY_EMAIL,
  url: serverUrl(path`/checkemail`),
  method: 'PUT',
  payload,
  isRSAA: true,
  analytics: true,
});
/** The address that a message went to before the app was closed. */
export const setVerifiedEmailSent = (email: string) => ({ type: actionTypes.SET_VERIFIED_EMAIL_SENT, email });
export const unsetVerifiedEmailSent = () => ({ type: actionTypes.UNSET_VERIFIED_EMAIL_SENT });

/** Sends the message again. `withoutRequest` only takes `emailReSent` back, once the guest has been told. */
export const reSendVerify = (withoutRequest = false) => ({
  type: actionTypes.RE_SEND_VERIFY,
  url: withoutRequest ? null : serverUrl(path`/resendverification`),
});

/** Looks for the server's notice that the address is confirmed. */
export const searchSignUpPn = (fromTimestamp: number) => ({
  type: actionTypes.SEARCH_SIGN_UP_PN,
  url: serverUrl(path`/pushnotifications?fromTimestamp=${fromTimestamp}`),
  isRSAA: true,
});

/** With an account of another service. */
export const logIn = (userData: Record<string, unknown>) => ({
  type: actionTypes.LOG_IN,
  url: serverUrl(path`/profile/socialauth`),
  method: 'PUT',
  payload: userData,
  userData,
  isRSAA: true,
  analytics: true,
});

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<
        | typeof setTermsAccept
        | typeof setEmail
        | typeof setEmailValid
        | typeof setVerifiedEmailSent
        | typeof unsetVerifiedEmailSent
      >,
      Requested<typeof verifyEmail, { email: string; lastPNTime: number }>,
      Answered<typeof reSendVerify>,
      Requested<typeof searchSignUpPn, Notice[]>,
      Requested<typeof logIn, UserProfile> {}
}
