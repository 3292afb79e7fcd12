import type { UserProfile } from '@/api/records';
import { apiRequest } from '@/core/requests/apiRequest';
import { pathSegment } from '@/core/requests/pathSegment';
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

export const createGetUserProfileRequestParams = (state: RootState) => apiRequest(state, 'GET', '/profile');

export const getSaveUserProfileRequestParams = (state: RootState, profile: Partial<UserProfile>) =>
  apiRequest(state, 'PUT', '/profile', {
    id: '',
    type: null,
    ...Object.fromEntries(profileFieldWhitelist.map(field => [field, profile[field]])),
  });

export const setUserLanguageApi = (state: RootState, payload: unknown) =>
  apiRequest(state, 'PUT', '/settings', payload);

export const getUpdateUserAcceptedTermsRequestParams = (state: RootState, payload: unknown) =>
  apiRequest(state, 'PUT', '/profile/acceptterms', payload);

export const getChangeConsentsParams = (state: RootState, params: unknown) =>
  apiRequest(state, 'PUT', '/profile/consents', params);

export const getSendUserFeedbackRequestParams = (state: RootState, payload: unknown) =>
  apiRequest(state, 'POST', '/feedback', payload);

export const getPivoRequestParams = (state: RootState) => apiRequest(state, 'PUT', '/studentstatus');

export const getSubmitRecomendCodeRequestParams = (state: RootState, { code }: { code: string }) =>
  apiRequest(state, 'GET', `/recommendation/submit/${pathSegment(code)}`);

export const getSendReferrerDataRequestParams = (state: RootState, payload: unknown) =>
  apiRequest(state, 'POST', '/recommendation/referrer', payload);
