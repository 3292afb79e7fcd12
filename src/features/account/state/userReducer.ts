import { List, Map, type MapOf } from 'immutable';
import type { DiscountAccount } from '@/api/records';
import { requestMap, type RequestMap } from '@/core/state/requestStatus';
import type { FirstGenerationSlice } from '@/core/state/slice';

type AuthCredentials = {
  googleAuthToken: string | null;
  facebookAuthToken: string | null;
  facebookAuthId: string | null;
};

export type UserFields = {
  profile: Map<string, unknown>;
  getProfileRequest: boolean;
  getProfileError: unknown;
  /** The edited values of the profile form. */
  profileValues: Map<string, unknown>;
  isSaving: boolean;
  error: unknown;
  coordinates: string | null;
  tokenUserId: string | null;
  clientToken: string | null;
  loggedIn: boolean | null;
  authCredentials: MapOf<AuthCredentials>;
  discountAccount: List<DiscountAccount>;
  isRefresh: boolean;
  setFeedbackRequest: boolean;
  setFeedbackError: unknown;
  signOut: boolean;
  signOutRequest: boolean;
  signOutError: unknown;
  isStartGuide: boolean;
  referrerDataSent: boolean;
  referrerDataSentSuccess: boolean;
  referrerDataSentFailure: boolean;
  setShareDataRequest: boolean;
  setShareDataError: unknown;
  shareDataLoading: boolean;
  shareData: Map<string, unknown>;
  shareSubmitRequest: boolean;
  shareSubmitSuccess: boolean;
  shareSubmitFail: boolean;
  isExpiredRecommendLink: boolean;
  languageRequest: RequestMap;
  termsAcceptedRequest: RequestMap;
};

declare module '@/core/state/RootState' {
  interface RootState {
    userReducer: MapOf<UserFields>;
  }
}

export const userReducer: FirstGenerationSlice<UserFields> = {
  initial: () =>
    Map<UserFields>({
      profile: Map(),
      getProfileRequest: false,
      getProfileError: false,
      profileValues: Map(),
      isSaving: false,
      error: null,
      coordinates: null,
      tokenUserId: null,
      clientToken: null,
      loggedIn: null,
      authCredentials: Map<AuthCredentials>({ googleAuthToken: null, facebookAuthToken: null, facebookAuthId: null }),
      discountAccount: List(),
      isRefresh: false,
      setFeedbackRequest: false,
      setFeedbackError: false,
      signOut: false,
      signOutRequest: false,
      signOutError: false,
      isStartGuide: true,
      referrerDataSent: false,
      referrerDataSentSuccess: false,
      referrerDataSentFailure: false,
      setShareDataRequest: false,
      setShareDataError: false,
      shareDataLoading: false,
      shareData: Map(),
      shareSubmitRequest: false,
      shareSubmitSuccess: false,
      shareSubmitFail: false,
      isExpiredRecommendLink: false,
      languageRequest: requestMap(),
      termsAcceptedRequest: requestMap(),
    }),
  handlers: {},
};
