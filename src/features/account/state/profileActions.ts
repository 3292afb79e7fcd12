import type { DiscountAccount, UserProfile } from '@/api/records';
import type { Made, Worked } from '@/core/state/Actions';
import { typesOf } from '@/core/state/createType';
import { metaOf, type Callbacks } from '@/core/state/workers/callbacks';

export const types = typesOf('user', {
  plain: [
    /** Starts the check of the student status; GET_PIVO tells how it goes. */
    'GET_PIVO_INFO',
    'RESET_PIVO_REQUEST',
    /** Reserved: nothing sends or handles it. */
    'SET_STUDENT_RECOGNISED',
    'SET_USER_PROFILE_DATA',
    'SET_FB_PROFILE',
    'SET_DISCOUNT_ACCOUNT',
    'SET_START_GUIDE_FLAG',
  ],
  requests: [
    'GET_USER_PROFILE',
    'SAVE_USER_PROFILE',
    'SET_USER_LANGUAGE',
    'UPDATE_USER_ACCEPTED_TERMS',
    'CHANGE_CONSENTS',
    'SEND_USER_FEEDBACK',
    'SUBMIT_RECOMMEND_CODE',
    'SEND_REFERRER_DATA',
    'GET_PIVO',
  ],
});

export const getUserProfile = (callbacks?: Callbacks<void>) => ({
  type: types.GET_USER_PROFILE.START,
  meta: metaOf(callbacks),
});
export const saveUserProfile = (profile: Partial<UserProfile>, callbacks?: Callbacks<void> | null) => ({
  type: types.SAVE_USER_PROFILE.START,
  payload: profile,
  meta: metaOf(callbacks),
});
export const setUserLanguage = (
  payload: { id: string; language: string },
  callbacks?: Callbacks<UserProfile>,
) => ({
  type: types.SET_USER_LANGUAGE.START,
  payload,
  meta: metaOf(callbacks),
});
export const updateUserAcceptedTerms = (payload: {
  termsAccepted: boolean;
  termsAcceptedVersion: UserProfile['currentTermsVersion'];
}) => ({ type: types.UPDATE_USER_ACCEPTED_TERMS.START, payload });

type Consents = Pick<
  UserProfile,
  'allowMarketing' | 'allowMarketingByEmail' | 'allowMarketingBySMS' | 'allowMarketingByPush'
>;
export const changeConsents = (params: Consents, callbacks?: Callbacks<UserProfile>) => ({
  type: types.CHANGE_CONSENTS.START,
  payload: { params },
  meta: metaOf(callbacks),
});
export const sendUserFeedback = (freeText: string, callbacks?: Callbacks<void> | null) => ({
  type: types.SEND_USER_FEEDBACK.START,
  payload: { type: 'rating', stars: null, freeText },
  meta: metaOf(callbacks),
});

export const submitRecommendCode = (code: string) => ({
  type: types.SUBMIT_RECOMMEND_CODE.START,
  payload: { code },
});
export const sendReferrerData = (payload: Record<string, unknown>) => ({
  type: types.SEND_REFERRER_DATA.START,
  payload,
});

export const getPivoInfo = () => ({ type: types.GET_PIVO_INFO });
export const getPivoRequest = () => ({ type: types.GET_PIVO.REQUEST });
export const getPivoSuccess = (studentStatus: UserProfile['studentStatus']) => ({
  type: types.GET_PIVO.SUCCESS,
  payload: { studentStatus },
});
export const getPivoFailure = (error: unknown) => ({ type: types.GET_PIVO.FAILURE, payload: { error } });
export const resetPivoRequest = () => ({ type: types.RESET_PIVO_REQUEST });

export const setUserProfileData = (profile: Partial<UserProfile>) => ({
  type: types.SET_USER_PROFILE_DATA,
  profile,
});
export const setFbProfile = (profile: Partial<UserProfile>) => ({ type: types.SET_FB_PROFILE, profile });
export const setDiscountAccount = (discountAccount?: DiscountAccount[] | null) => ({
  type: types.SET_DISCOUNT_ACCOUNT,
  payload: { discountAccount },
});
/** Takes the text that the device keeps; null when there is none. */
export const setStartGuideFlag = (value: string | null) => ({ type: types.SET_START_GUIDE_FLAG, value });

type PivoReply = Pick<UserProfile, 'studentStatus'>;

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<
        | typeof getPivoInfo
        | typeof resetPivoRequest
        | typeof setUserProfileData
        | typeof setFbProfile
        | typeof setDiscountAccount
        | typeof setStartGuideFlag
      >,
      Worked<typeof getUserProfile, UserProfile>,
      Worked<typeof saveUserProfile, UserProfile>,
      Worked<typeof setUserLanguage, UserProfile>,
      Worked<typeof updateUserAcceptedTerms, UserProfile>,
      Worked<typeof changeConsents, UserProfile>,
      Worked<typeof sendUserFeedback>,
      Worked<typeof submitRecommendCode>,
      Worked<typeof sendReferrerData>,
      Worked<
        () => { type: typeof types.GET_PIVO.START },
        PivoReply,
        { success: { payload: PivoReply }; failure: { payload: { error: unknown } } }
      > {}
}
