import { apiRequest } from '@/core/requests/apiRequest';
import { inQuery, path, type Path } from '@/core/requests/path';
import type { RootState } from '@/core/state/RootState';

type Query = Record<string, unknown>;

const sending = (method: 'POST' | 'PUT', address: Path) => (state: RootState, payload: unknown) =>
  apiRequest(state, method, address, payload);

export const getSignInByPasswordRequestParams = sending('POST', path`/signin`);
export const getSignUpRequestParams = sending('POST', path`/signup`);
export const getVerifyEmailRequestParams = sending('PUT', path`/checkemail`);
export const getSendOtpParams = sending('POST', path`/send/otp`);
export const getInitSignInParams = sending('POST', path`/initsignin`);

/** With `initialData` among the switches of the start data, the server answers with those. */
export const getLogInRequestParams = (state: RootState, payload: unknown, query: Query) =>
  apiRequest(state, 'PUT', path`/profile/socialauth${inQuery(query.initialData ? query : {})}`, payload);

export const getSignOutRequestParams = (state: RootState, params: Query) =>
  apiRequest(state, 'POST', path`/signout${inQuery(params)}`, params);

export const getResendRequestParams = (state: RootState) =>
  apiRequest(state, 'GET', path`/resendverification`);

export const getSearchSignUpPushNotificationParams = (state: RootState, query: Query) =>
  apiRequest(state, 'GET', path`/pushnotifications${inQuery(query)}`);
