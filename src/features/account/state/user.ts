import type { UserProfile } from '@/api/records';
import { types as appTypes } from '@/core/session/appActions';
import { types as authTypes } from '@/core/session/authActions';
import type { ActionOf } from '@/core/state/Actions';
import { followRequest } from '@/core/state/outcomes/followRequest';
import {
  IRequestData,
  isError,
  isLoading,
  isSuccess,
  RequestStatus,
  type RequestData,
} from '@/core/state/outcomes/requestStatus';
import type { Slice } from '@/core/state/slice';
import { initialLanguage } from '@/core/texts/initialLanguage';
import { isProfile } from '../rules/isProfile';
import { types } from './profileActions';

type UserState = {
  /** Until the start data arrive it holds only the language. */
  profile: Partial<UserProfile>;
  getProfileRequest: boolean;
  getProfileError: boolean;
  profileValues: Record<string, unknown>;
  authCredentials: {
    googleAuthToken: string | null;
    facebookAuthToken: string | null;
    facebookAuthId: string | null;
  };
  setFeedbackRequest: boolean;
  setFeedbackError: boolean;
  /** The device's text about the start guide, or null when it has none. */
  isStartGuide: boolean | string | null;
  setShareDataRequest: boolean;
  setShareDataError: boolean;
  shareDataLoading: boolean;
  shareData: Record<string, unknown>;
  shareSubmitRequest: boolean;
  shareSubmitSuccess: boolean;
  shareSubmitFail: boolean;
  isExpiredRecommendLink: boolean;
  languageRequest: RequestData;
  termsAcceptedRequest: RequestData;
  referrerRequest: RequestData;
  saveProfileRequest: RequestData;
  userFeedbackRequest: RequestData;
  consentsRequest: RequestData;
  pivoRequest: RequestData;
  pivoConsent: boolean;
};

declare module '@/core/state/RootState' {
  interface RootState {
    user: UserState;
  }
}

const firstValues: Omit<UserState, 'profile'> = {
  getProfileRequest: false,
  getProfileError: false,
  profileValues: {},
  authCredentials: { googleAuthToken: null, facebookAuthToken: null, facebookAuthId: null },
  setFeedbackRequest: false,
  setFeedbackError: false,
  isStartGuide: true,
  setShareDataRequest: false,
  setShareDataError: false,
  shareDataLoading: false,
  shareData: {},
  shareSubmitRequest: false,
  shareSubmitSuccess: false,
  shareSubmitFail: false,
  isExpiredRecommendLink: false,
  languageRequest: { ...IRequestData },
  termsAcceptedRequest: { ...IRequestData },
  referrerRequest: { ...IRequestData },
  saveProfileRequest: { ...IRequestData },
  userFeedbackRequest: { ...IRequestData },
  consentsRequest: { ...IRequestData },
  pivoRequest: { ...IRequestData },
  pivoConsent: false,
};

/** Every request names the guest and their language, so a profile without these keeps the last. */
function withProfile(state: UserState, profile: unknown): UserState {
  if (!isProfile(profile)) return state;
  const { id, language } = state.profile;
  return { ...state, profile: { ...profile, id: profile.id ?? id, language: profile.language ?? language } };
}

type RequestField = { [K in keyof UserState]: UserState[K] extends RequestData ? K : never }[keyof UserState];

const withRequest = (state: UserState, field: RequestField, request: Partial<RequestData>): UserState => ({
  ...state,
  [field]: { ...IRequestData, ...request },
});

/** The reply isn't kept there: the profile takes it. */
const inField =
  (field: RequestField) =>
  (state: UserState, { status, error }: RequestData) =>
    withRequest(state, field, { status, error });

const takeReply = (state: UserState, { response }: { response: unknown }) => withProfile(state, response);
const takeProfile = (
  state: UserState,
  { profile }: ActionOf<typeof types.SET_USER_PROFILE_DATA | typeof types.SET_FB_PROFILE>,
) => withProfile(state, profile);

export const user: Slice<UserState> = {
  initial: () => ({ profile: { language: initialLanguage() }, ...firstValues }),
  handlers: {
    [appTypes.GET_START_DATA.SUCCESS]: (state, { response }) => withProfile(state, response.user),
    [types.SET_USER_PROFILE_DATA]: takeProfile,
    [types.SET_FB_PROFILE]: takeProfile,
    [types.SET_DISCOUNT_ACCOUNT]: (state, { payload }) =>
      payload.discountAccount
        ? { ...state, profile: { ...state.profile, discountAccount: payload.discountAccount } }
        : state,
    [types.SET_START_GUIDE_FLAG]: (state, { value }) => ({ ...state, isStartGuide: value }),
    [authTypes.SIGN_OUT_SUCCESS]: ({ profile: { language } }) => ({ profile: { language }, ...firstValues }),

    ...followRequest(
      types.GET_USER_PROFILE.START,
      (state: UserState, { status }) => ({
        ...state,
        getProfileRequest: isLoading(status),
        getProfileError: isError(status),
      }),
      takeReply,
    ),
    ...followRequest(types.SAVE_USER_PROFILE.START, inField('saveProfileRequest'), takeReply),
    ...followRequest(types.SET_USER_LANGUAGE.START, inField('languageRequest'), takeReply),
    ...followRequest(types.CHANGE_CONSENTS.START, inField('consentsRequest'), takeReply),
    ...followRequest(
      types.UPDATE_USER_ACCEPTED_TERMS.START,
      (state: UserState, record) => withRequest(state, 'termsAcceptedRequest', record),
      takeReply,
    ),
    ...followRequest(types.SEND_USER_FEEDBACK.START, inField('userFeedbackRequest')),
    ...followRequest(types.SEND_REFERRER_DATA.START, (state: UserState, { status }) =>
      withRequest(state, 'referrerRequest', { status }),
    ),
    ...followRequest(types.SUBMIT_RECOMMEND_CODE.START, (state: UserState, { status }) => ({
      ...state,
      shareSubmitRequest: isLoading(status),
      shareSubmitSuccess: isSuccess(status),
      shareSubmitFail: isError(status),
    })),

    [types.GET_PIVO.REQUEST]: state => ({
      ...withRequest(state, 'pivoRequest', { status: RequestStatus.REQUEST }),
      pivoConsent: true,
    }),
    [types.GET_PIVO.SUCCESS]: (state, { payload }) => ({
      ...withRequest(state, 'pivoRequest', { status: RequestStatus.SUCCESS }),
      profile: { ...state.profile, studentStatus: payload.studentStatus },
    }),
    [types.GET_PIVO.FAILURE]: (state, { payload }) =>
      withRequest(state, 'pivoRequest', { status: RequestStatus.FAILURE, error: payload.error }),
    [types.RESET_PIVO_REQUEST]: state => withRequest(state, 'pivoRequest', {}),
  },
};
