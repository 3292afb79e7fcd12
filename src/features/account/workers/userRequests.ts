import type { UserProfile } from '@/api/records';
import { getApiUrl } from '@/core/config/selectors';
import type { RequestParams } from '@/core/requests/fetchData';
import { getHeaders } from '@/core/requests/getHeaders';
import { pathSegment } from '@/core/requests/pathSegment';
import type { RootState } from '@/core/state/RootState';

type Method = RequestParams['options']['method'];

const request = (state: RootState, method: Method, path: string, body?: unknown): RequestParams => ({
  url: getApiUrl(state) + path,
  options: { method, headers: getHeaders(state), body: JSON.stringify(body) },
});

/** What the guest can change; the rest of the profile is the server's. */
export const profileFieldWhitelist = [
  'allowMarketing',
  'allowMarketingByEmail',
  'allowMarketingBySMS',
  'allowMarketingByPush',
  'birthDayOfMonth',
  'birthMonth',
  'birthYear',
  'businessUnitName',
  'city',
  'country',
  'email',
  'emailReceiptDisabled',
  'firstName',
  'gender',
  'language',
  'lastName',
  'phone',
  'postalCode',
  'streetAddress',
  'termsAccepted',
  'phoneCountryCode',
] as const satisfies (keyof UserProfile)[];

export const createGetUserProfileRequestParams = (state: RootState) => request(state, 'GET', '/profile');

export const getSaveUserProfileRequestParams = (state: RootState, profile: Partial<UserProfile>) =>
  request(state, 'PUT', '/profile', {
    id: '',
    type: null,
    ...Object.fromEntries(profileFieldWhitelist.map(field => [field, profile[field]])),
  });

export const setUserLanguageApi = (state: RootState, payload: unknown) => request(state, 'PUT', '/settings', payload);

export const getUpdateUserAcceptedTermsRequestParams = (state: RootState, payload: unknown) =>
  request(state, 'PUT', '/profile/acceptterms', payload);

export const getChangeConsentsParams = (state: RootState, params: unknown) =>
  request(state, 'PUT', '/profile/consents', params);

export const getSendUserFeedbackRequestParams = (state: RootState, payload: unknown) =>
  request(state, 'POST', '/feedback', payload);

export const getPivoRequestParams = (state: RootState) => request(state, 'PUT', '/studentstatus');

export const getSubmitRecomendCodeRequestParams = (state: RootState, { code }: { code: string }) =>
  request(state, 'GET', `/recommendation/submit/${pathSegment(code)}`);

export const getSendReferrerDataRequestParams = (state: RootState, payload: unknown) =>
  request(state, 'POST', '/recommendation/referrer', payload);
