import type { DiscountAccount, MembershipRecord, UserProfile } from '@/api/records';
import { path, serverUrl } from '@/core/requests/path';
import type { Made, Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import type { MapOf } from '@/core/state/maps/MapOf';
import { pressOn } from '@/core/state/outcomes/newestPress';

/*
 * What the first-generation screens ask of the account. `userReducer` tells how it went.
 */

export const getUserProfileData = () => ({
  type: actionTypes.GET_USER_PROFILE_DATA,
  url: serverUrl(path`/profile`),
  isRSAA: true,
});
export const updateUserProfileData = (payload: Record<string, unknown>) => ({
  type: actionTypes.SAVE_PROFILE,
  url: serverUrl(path`/profile`),
  method: 'PUT',
  payload,
  press: pressOn('profile'),
  isRSAA: true,
});
export const updateUserAcceptedTerms = (payload: {
  termsAccepted: boolean;
  termsAcceptedVersion: UserProfile['currentTermsVersion'];
}) => ({
  type: actionTypes.UPDATE_USER_ACCEPTED_TERMS,
  url: serverUrl(path`/profile/acceptterms`),
  method: 'PUT',
  payload,
  isRSAA: true,
});
export const setUserLanguage = (payload: { id?: string; language: string }) => ({
  type: actionTypes.SET_USER_LANGUAGE,
  url: serverUrl(path`/settings`),
  method: 'PUT',
  payload,
  isRSAA: true,
});
export const setUserFeedBack = (freeText: string) => ({
  type: actionTypes.SET_USER_FEEDBACK,
  url: serverUrl(path`/feedback`),
  method: 'POST',
  payload: { type: 'generic', stars: null, freeText },
  isRSAA: true,
});
export const signOut = () => ({
  type: actionTypes.SIGN_OUT,
  url: serverUrl(path`/signout`),
  isRSAA: true,
  analytics: true,
});

/** The guest's own recommendation code, and the invitation around it. */
export const getShareData = () => ({
  type: actionTypes.GET_SHARE_DATA,
  url: serverUrl(path`/recommendation/init`),
  isRSAA: true,
});
/** The code of the friend who recommended the app. */
export const submitRecommendCode = (code: string) => ({
  type: actionTypes.SUBMIT_RECOMMEND_CODE,
  url: serverUrl(path`/recommendation/submit/${code}`),
  isRSAA: true,
});
export const sendReferrerData = (referrerData: unknown) => ({
  type: actionTypes.SEND_REFERRER_DATA,
  url: serverUrl(path`/recommendation/referrer`),
  method: 'POST',
  payload: { referrerData },
  isRSAA: true,
});

export const manageTokens = (clientToken: string | null, userIdToken: string | null) => ({
  type: actionTypes.MANAGE_TOKENS,
  clientToken,
  userIdToken,
});
export const setClientToken = (clientToken: string | null) => ({
  type: actionTypes.SET_CLIENT_TOKEN,
  clientToken,
});
export const setTokenUserId = (userId: string | null) => ({ type: actionTypes.SET_TOKEN_USER_ID, userId });
export const setStartGuideFlag = (value: boolean | null) => ({
  type: actionTypes.SET_START_GUIDE_FLAG,
  value,
});
/** "60.17:24.94". */
export const setUserGeoPosition = (position: string | null) => ({
  type: actionTypes.SET_USER_GEO_POSITION,
  position,
});

export const setUserProfileData = (profile: Partial<UserProfile>) => ({
  type: actionTypes.SET_USER_PROFILE_DATA,
  profile,
});
export const setDiscountAccount = (discountAccount?: DiscountAccount[] | null) => ({
  type: actionTypes.SET_DISCOUNT_ACCOUNT,
  discountAccount,
});
export const setActiveMembership = (membership: MembershipRecord | MapOf<MembershipRecord>) => ({
  type: actionTypes.SET_ACTIVE_MEMBERSHIP,
  membership,
});
export const refreshDiscountAccount = (value: boolean) => ({
  type: actionTypes.REFRESH_DISCOUNT_ACCOUNT,
  value,
});
/** A value that the guest is editing on the profile form. */
export const setInputsValues = (input: string, value: unknown) => ({
  type: actionTypes.SET_INPUTS_VALUES,
  input,
  value,
});

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<
        | typeof manageTokens
        | typeof setClientToken
        | typeof setTokenUserId
        | typeof setStartGuideFlag
        | typeof setUserGeoPosition
        | typeof setUserProfileData
        | typeof setDiscountAccount
        | typeof setActiveMembership
        | typeof refreshDiscountAccount
        | typeof setInputsValues
      >,
      Requested<typeof getUserProfileData, UserProfile>,
      Requested<typeof updateUserProfileData, UserProfile>,
      Requested<typeof updateUserAcceptedTerms, UserProfile>,
      Requested<typeof setUserLanguage, UserProfile>,
      Requested<typeof getShareData, Record<string, unknown>>,
      Requested<typeof setUserFeedBack>,
      Requested<typeof signOut>,
      Requested<typeof submitRecommendCode>,
      Requested<typeof sendReferrerData> {
    SET_EXPIRE_RECOMMEND_CODE_LINK: { isExpired: boolean };
    SET_MOCK_LOG_IN: object;
  }
}
