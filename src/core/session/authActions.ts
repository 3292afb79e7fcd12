import type { Notice, StartData, UserProfile } from '@/api/records';
import type { Made, Worked } from '@/core/state/Actions';
import { typesOf } from '@/core/state/createType';
import type { Callbacks } from '@/core/state/workers/callbacks';

/** The newer ways in and out of an account. They have no slice: whoever asks learns the outcome by callback. */
export const types = typesOf('auth', {
  plain: [
    'SIGN_OUT_SUCCESS',
    'SET_EMAIL',
    'SET_EMAIL_VALID',
    'SET_VERIFIED_EMAIL_SENT',
    'UNSET_VERIFIED_EMAIL_SENT',
  ],
  requests: [
    'SIGN_IN_BY_PASSWORD',
    'SIGN_UP',
    'LOG_IN',
    'SIGN_OUT',
    'VERIFY_EMAIL',
    'SEARCH_SIGN_UP_PN',
    'RE_SEND_VERIFY',
    'SEND_OTP',
    'INIT_SIGN_IN',
  ],
});

/** Sent as it is given. It may hold a password or a one-time code, so nothing logs or keeps it. */
type AuthPayload = Record<string, unknown>;

const trigger =
  <Reply>() =>
  <Type extends string>(type: Type) =>
  (payload: AuthPayload, meta: Callbacks<Reply> = {}) => ({ type, payload, meta });

export const signInByPassword = trigger<StartData>()(types.SIGN_IN_BY_PASSWORD.START);
export const signUp = trigger<StartData>()(types.SIGN_UP.START);
/** With an account of another service. */
export const logIn = trigger<UserProfile>()(types.LOG_IN.START);

export const sendOtp = trigger<unknown>()(types.SEND_OTP.START);
export const sendOtpRequest = () => ({ type: types.SEND_OTP.REQUEST });
export const sendOtpSuccess = (response: unknown) => ({ type: types.SEND_OTP.SUCCESS, response });
export const sendOtpFailure = (error: unknown) => ({ type: types.SEND_OTP.FAILURE, error });

export const initSignIn = trigger<unknown>()(types.INIT_SIGN_IN.START);
export const initSignInRequest = () => ({ type: types.INIT_SIGN_IN.REQUEST });
export const initSignInSuccess = (response: unknown) => ({ type: types.INIT_SIGN_IN.SUCCESS, response });
export const initSignInFailure = (error: unknown) => ({ type: types.INIT_SIGN_IN.FAILURE, error });

export const signOut = (params: { removeAccount?: boolean } = {}, meta: Callbacks<void> = {}) => ({
  type: types.SIGN_OUT.START,
  payload: { params },
  meta,
});
/** The guest has left: all slices forget them, but for those of the device. */
export const signOutSuccess = () => ({ type: types.SIGN_OUT_SUCCESS });

export const verifyEmail = (payload: AuthPayload) => ({ type: types.VERIFY_EMAIL.START, payload });
/** With `toggleFlag` nothing is sent. */
export const reSendVerify = (toggleFlag = false) => ({
  type: types.RE_SEND_VERIFY.START,
  payload: { toggleFlag },
});
export const searchSignUpPn = (fromTimestamp: number) => ({
  type: types.SEARCH_SIGN_UP_PN.START,
  payload: { fromTimestamp },
});

export const setEmail = (email: string) => ({ type: types.SET_EMAIL, email });
export const setEmailValid = (isValid: boolean) => ({ type: types.SET_EMAIL_VALID, isValid });
export const setVerifiedEmailSent = (email: string) => ({ type: types.SET_VERIFIED_EMAIL_SENT, email });
export const unsetVerifiedEmailSent = () => ({ type: types.UNSET_VERIFIED_EMAIL_SENT });

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<
        typeof setEmail | typeof setEmailValid | typeof setVerifiedEmailSent | typeof unsetVerifiedEmailSent
      >,
      Worked<typeof signInByPassword, StartData>,
      Worked<typeof signUp, StartData>,
      Worked<typeof logIn, StartData | UserProfile, { success: { response: UserProfile | null } }>,
      Worked<typeof signOut, unknown, { success: { response?: unknown } }>,
      Worked<typeof verifyEmail, unknown, { success: { response: unknown; payload: AuthPayload } }>,
      Worked<typeof searchSignUpPn, Notice[]>,
      Worked<typeof reSendVerify, unknown, { failure: object }>,
      Worked<typeof sendOtp>,
      Worked<typeof initSignIn> {}
}
