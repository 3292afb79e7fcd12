import type { UserProfile } from '@/api/records';
import { IRequestData, type RequestData } from '@/core/state/requestStatus';
import type { Slice } from '@/core/state/slice';
import { initialLanguage } from '@/core/texts/initialLanguage';

export type UserState = {
  /** Until the start data arrive it holds only the language. */
  profile: Partial<UserProfile>;
  getProfileRequest: boolean;
  getProfileError: unknown;
  profileValues: Record<string, unknown>;
  authCredentials: {
    googleAuthToken: string | null;
    facebookAuthToken: string | null;
    facebookAuthId: string | null;
  };
  setFeedbackRequest: boolean;
  setFeedbackError: unknown;
  isStartGuide: boolean;
  setShareDataRequest: boolean;
  setShareDataError: unknown;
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

export const user: Slice<UserState> = {
  initial: () => ({
    profile: { language: initialLanguage() },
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
  }),
  handlers: {},
};
