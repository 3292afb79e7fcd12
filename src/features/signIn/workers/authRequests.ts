import { apiRequest } from '@/core/requests/apiRequest';
import { buildQueryString } from '@/core/requests/buildQueryString';
import type { RootState } from '@/core/state/RootState';

type Query = Record<string, unknown>;

const sending = (method: 'POST' | 'PUT', path: string) => (state: RootState, payload: unknown) =>
  apiRequest(state, method, path, payload);

export const getSignInByPasswordRequestParams = sending('POST', '/signin');
export const getSignUpRequestParams = sending('POST', '/signup');
export const getVerifyEmailRequestParams = sending('PUT', '/checkemail');
export const getSendOtpParams = sending('POST', '/send/otp');
export const getInitSignInParams = sending('POST', '/initsignin');

/** With `initialData` among the switches of the start data, the server answers with those. */
export const getLogInRequestParams = (state: RootState, payload: unknown, query: Query) =>
  apiRequest(state, 'PUT', `/profile/socialauth${query.initialData ? buildQueryString(query) : ''}`, payload);

export const getSignOutRequestParams = (state: RootState, params: Query) =>
  apiRequest(state, 'POST', `/signout${buildQueryString(params)}`, params);

export const getResendRequestParams = (state: RootState) => apiRequest(state, 'GET', '/resendverification');

export const getSearchSignUpPushNotificationParams = (state: RootState, query: Query) =>
  apiRequest(state, 'GET', `/pushnotifications${buildQueryString(query)}`);
