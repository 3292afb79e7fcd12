import { fromJS, List, Map } from 'immutable';
import type { DiscountAccount, UserProfile } from '@/api/records';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { types as appTypes } from '@/core/session/appActions';
import type { ActionOf } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { plain } from '@/core/state/maps/plain';
import { setFields } from '@/core/state/maps/setFields';
import { followRequest } from '@/core/state/outcomes/followRequest';
import {
  isError,
  isLoading,
  isSuccess,
  requestMap,
  RequestStatus,
  type RequestData,
  type RequestMap,
} from '@/core/state/outcomes/requestStatus';
import type { FirstGenerationSlice } from '@/core/state/slice';
import { isProfile } from '../rules/isProfile';
import { withSavedFields } from '../rules/withSavedFields';

type AuthCredentials = {
  googleAuthToken: string | null;
  facebookAuthToken: string | null;
  facebookAuthId: string | null;
};

type UserFields = {
  /** Kept equal to that of the `user` slice; see `profileMirror`. */
  profile: Map<string, unknown>;
  getProfileRequest: boolean;
  getProfileError: boolean;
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
  setFeedbackError: boolean;
  signOut: boolean;
  signOutRequest: boolean;
  signOutError: boolean;
  isStartGuide: boolean | null;
  referrerDataSent: boolean;
  referrerDataSentSuccess: boolean;
  referrerDataSentFailure: boolean;
  setShareDataRequest: boolean;
  setShareDataError: boolean;
  shareDataLoading: boolean;
  /** Nothing after a failed request. */
  shareData: Map<string, unknown> | undefined;
  shareSubmitRequest: boolean;
  shareSubmitSuccess: boolean;
  shareSubmitFail: boolean;
  isExpiredRecommendLink: boolean;
  languageRequest: RequestMap;
  termsAcceptedRequest: RequestMap;
  getVenuesRequest?: boolean;
  getVenuesError?: boolean;
  venues?: unknown;
};

declare module '@/core/state/Actions' {
  interface Actions {
    GET_ALL_VENUES_SUCCESS: { serverResponse: unknown };
    GET_ALL_VENUES_FAILURE: { error: unknown };
  }
}

declare module '@/core/state/RootState' {
  interface RootState {
    userReducer: MapOf<UserFields>;
  }
}

const initial = () =>
  mapOf<UserFields>({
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
    authCredentials: mapOf<AuthCredentials>({
      googleAuthToken: null,
      facebookAuthToken: null,
      facebookAuthId: null,
    }),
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
  });

type State = MapOf<UserFields>;
/** Puts what a request's record says into its place. */
type Keep = (state: State, record: RequestData) => State;

const asMap = (reply: object) => fromJS(reply) as Map<string, unknown>;

/** A reply may leave out the id: it is the same guest's. */
const takeProfile = (state: State, profile: UserProfile) =>
  state.update('profile', held => asMap({ ...profile, id: profile.id ?? held.get('id') }));
const takeSaved = (state: State, saved: UserProfile) =>
  takeProfile(state, withSavedFields(plain(state.get('profile')), saved));
const takeGuest = (state: State, profile: UserProfile) =>
  takeProfile(state, profile).set('tokenUserId', profile.id);

const takeTokens = (
  state: State,
  { clientToken, userIdToken }: ActionOf<'MANAGE_TOKENS' | typeof appTypes.MANAGE_TOKENS>,
) => setFields(state, { clientToken, tokenUserId: userIdToken });

type Flag = Exclude<
  { [K in keyof UserFields]: UserFields[K] extends boolean ? K : never }[keyof UserFields],
  undefined
>;
const inFlags =
  (pending: Flag, failed: Flag, succeeded?: Flag): Keep =>
  (state, { status }) => {
    const next = state.set(pending, isLoading(status)).set(failed, isError(status));
    return succeeded ? next.set(succeeded, isSuccess(status)) : next;
  };

const inRecord =
  (field: 'languageRequest' | 'termsAcceptedRequest'): Keep =>
  (state, record) =>
    state.set(field, setFields(requestMap(), record));

const saving: Keep = (state, { status, error }) => setFields(state, { isSaving: isLoading(status), error });

/** A refresh of the discount account ends with this request, also when its page has been left. */
const reloading: Keep = (state, record) => {
  const next = inFlags('getProfileRequest', 'getProfileError')(state, record);
  return isLoading(record.status) ? next : next.set('isRefresh', false);
};

const sharing: Keep = (state, record) => {
  const loading = isLoading(record.status);
  const reply = loading ? {} : record.data;
  return inFlags('setShareDataRequest', 'setShareDataError')(state, record)
    .set('shareDataLoading', loading)
    .set('shareData', reply ? asMap(reply) : undefined);
};

/** The request is answered with the guest's profile. An answer without one counts as a failure. */
const answeredByProfile =
  (keep: Keep, take: typeof takeProfile): Keep =>
  (state, record) => {
    const { status, data } = record;
    if (!isSuccess(status)) return keep(state, record);
    if (isProfile(data)) return take(keep(state, record), data);
    return keep(state, { status: RequestStatus.FAILURE, data, error: 'The reply holds no profile' });
  };

export const userReducer: FirstGenerationSlice<UserFields> = {
  initial,
  handlers: {
    ...followRequest('GET_USER_PROFILE_DATA', answeredByProfile(reloading, takeGuest)),
    ...followRequest('SAVE_PROFILE', answeredByProfile(saving, takeSaved)),
    ...followRequest(
      'UPDATE_USER_ACCEPTED_TERMS',
      answeredByProfile(inRecord('termsAcceptedRequest'), takeProfile),
    ),
    ...followRequest('SET_USER_LANGUAGE', inRecord('languageRequest')),
    ...followRequest('SET_USER_FEEDBACK', inFlags('setFeedbackRequest', 'setFeedbackError')),
    ...followRequest('GET_SHARE_DATA', sharing),
    ...followRequest(
      'SUBMIT_RECOMMEND_CODE',
      inFlags('shareSubmitRequest', 'shareSubmitFail', 'shareSubmitSuccess'),
    ),
    ...followRequest(
      'SEND_REFERRER_DATA',
      inFlags('referrerDataSent', 'referrerDataSentFailure', 'referrerDataSentSuccess'),
    ),
    ...followRequest('SIGN_OUT', (state: State, record) => {
      const next = inFlags('signOutRequest', 'signOutError')(state, record);
      return isSuccess(record.status) ? next.set('signOut', true) : next;
    }),

    [actionTypes.SET_USER_PROFILE_DATA]: (state, { profile }) =>
      isProfile(profile) ? takeGuest(state, profile) : state,
    // An order may come back without the account.
    [actionTypes.SET_DISCOUNT_ACCOUNT]: (state, { discountAccount }) =>
      discountAccount
        ? state.update('profile', profile => profile.set('discountAccount', fromJS(discountAccount)))
        : state,
    [actionTypes.SET_ACTIVE_MEMBERSHIP]: (state, { membership }) =>
      state.update('profile', profile => profile.set('membership', membership)),
    [actionTypes.REFRESH_DISCOUNT_ACCOUNT]: (state, { value }) => state.set('isRefresh', value),
    [actionTypes.SET_INPUTS_VALUES]: (state, { input, value }) =>
      state.update('profileValues', values => values.set(input, value)),

    [actionTypes.MANAGE_TOKENS]: takeTokens,
    // The session begins for the older screens too.
    [appTypes.MANAGE_TOKENS]: takeTokens,
    [actionTypes.SET_CLIENT_TOKEN]: (state, { clientToken }) => state.set('clientToken', clientToken),
    [actionTypes.SET_TOKEN_USER_ID]: (state, { userId }) => state.set('tokenUserId', userId),
    [actionTypes.SET_START_GUIDE_FLAG]: (state, { value }) => state.set('isStartGuide', value),
    [actionTypes.SET_USER_GEO_POSITION]: (state, { position }) => state.set('coordinates', position),
    [actionTypes.SET_EXPIRE_RECOMMEND_CODE_LINK]: (state, { isExpired }) =>
      state.set('isExpiredRecommendLink', isExpired),
    [actionTypes.SET_MOCK_LOG_IN]: state => state.set('loggedIn', true),

    [actionTypes.GET_ALL_VENUES]: state =>
      setFields(state, { getVenuesRequest: true, getVenuesError: false }),
    [actionTypes.GET_ALL_VENUES_SUCCESS]: (state, { serverResponse: venues }) =>
      setFields(state, { getVenuesRequest: false, getVenuesError: false, venues }),
    [actionTypes.GET_ALL_VENUES_FAILURE]: state =>
      setFields(state, { getVenuesRequest: false, getVenuesError: true }),

    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial(), ['coordinates']),
  },
};
