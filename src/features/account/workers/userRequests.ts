import type { UserProfile } from '@/api/records';
import { apiRequest } from '@/core/requests/apiRequest';
import { path } from '@/core/requests/path';
import type { RootState } from '@/core/state/RootState';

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

export const createGetUserProfileRequestParams = (state: RootState) =>
  apiRequest(state, 'GET', path`/profile`);

export const getSaveUserProfileRequestParams = (state: RootState, profile: Partial<UserProfile>) =>
  apiRequest(state, 'PUT', path`/profile`, {
    id: '',
    type: null,
    ...Object.fromEntries(profileFieldWhitelist.map(field => [field, profile[field]])),
  });

export const setUserLanguageApi = (state: RootState, payload: unknown) =>
  apiRequest(state, 'PUT', path`/settings`, payload);

export const getUpdateUserAcceptedTermsRequestParams = (state: RootState, payload: unknown) =>
  apiRequest(state, 'PUT', path`/profile/acceptterms`, payload);

export const getChangeConsentsParams = (state: RootState, params: unknown) =>
  apiRequest(state, 'PUT', path`/profile/consents`, params);

export const getSendUserFeedbackRequestParams = (state: RootState, payload: unknown) =>
  apiRequest(state, 'POST', path`/feedback`, payload);

export const getPivoRequestParams = (state: RootState) => apiRequest(state, 'PUT', path`/studentstatus`);

export const getSubmitRecomendCodeRequestParams = (state: RootState, { code }: { code: string }) =>
  apiRequest(state, 'GET', path`/recommendation/submit/${code}`);

export const getSendReferrerDataRequestParams = (state: RootState, payload: unknown) =>
  apiRequest(state, 'POST', path`/recommendation/referrer`, payload);
