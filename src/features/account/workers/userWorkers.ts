import { call, put } from 'redux-saga/effects';
import type { UserProfile } from '@/api/records';
import { keepOnDevice } from '@/core/helpers/keepOnDevice';
import type { FetchFailure } from '@/core/requests/fetchData';
import { createType } from '@/core/state/createType';
import { requestWorker } from '@/core/state/requestWorker';
import type { RootState } from '@/core/state/RootState';
import type { AppAction } from '@/core/state/slice';
import { latest, type Watcher } from '@/core/state/watch';
import { asyncStorage } from '@/core/helpers/asyncStorage';
import { setUserToken } from '@/features/session/state/appActions';
import { demandProfile } from '../rules/isProfile';
import { profileMirror } from '../state/profileMirror';
import { types, type getUserProfile } from '../state/userActions';
import * as requests from './userRequests';

/** The request is made of the state and the trigger's payload. */
const withPayload =
  (build: (state: RootState, payload: never) => ReturnType<typeof requests.setUserLanguageApi>) =>
  (state: RootState, { payload }: AppAction) =>
    build(state, payload as never);

async function takeProfile(profile: UserProfile) {
  demandProfile(profile);
  await keepOnDevice(asyncStorage.PROFILE, JSON.stringify(profile));
}

const bodyOf = (failure?: FetchFailure) => failure?.error;

const fetchProfile = requestWorker(types.GET_USER_PROFILE, requests.createGetUserProfileRequestParams, {
  beforeSuccess: takeProfile,
  callbackAlone: ['onFailure'],
});

/** The guest may have become another one, by confirming an e-mail address: later requests name the new id. */
export function* onGetUserProfile({ meta }: ReturnType<typeof getUserProfile>) {
  function* onSuccess({ id }: UserProfile) {
    if (typeof meta.onSuccess === 'function') yield call(meta.onSuccess);
    if (!id) return;
    yield put(setUserToken(id));
    yield call(keepOnDevice, asyncStorage.USER_ID, id);
  }
  yield call(fetchProfile, { meta: { ...meta, onSuccess } });
}

const onSaveUserProfile = requestWorker(
  types.SAVE_USER_PROFILE,
  withPayload(requests.getSaveUserProfileRequestParams),
  { beforeSuccess: takeProfile, errorOf: bodyOf, callbackAlone: ['onSuccess'] },
);

const onSendUserFeedback = requestWorker(
  types.SEND_USER_FEEDBACK,
  withPayload(requests.getSendUserFeedbackRequestParams),
  { errorOf: bodyOf, callbackAlone: ['onSuccess'] },
);

const onSetUserLanguage = requestWorker(types.SET_USER_LANGUAGE, withPayload(requests.setUserLanguageApi), {
  beforeSuccess: takeProfile,
});

export const onUpdateUserAcceptedTerms = requestWorker(
  types.UPDATE_USER_ACCEPTED_TERMS,
  withPayload(requests.getUpdateUserAcceptedTermsRequestParams),
  { beforeSuccess: demandProfile },
);

export const onChangeConsents = requestWorker(
  types.CHANGE_CONSENTS,
  (state, { payload }) => requests.getChangeConsentsParams(state, payload.params),
  { beforeSuccess: takeProfile },
);

export const onSubmitRecommendCode = requestWorker(
  types.SUBMIT_RECOMMEND_CODE,
  withPayload(requests.getSubmitRecomendCodeRequestParams),
);

export const onSendReferrerData = requestWorker(
  types.SEND_REFERRER_DATA,
  withPayload(requests.getSendReferrerDataRequestParams),
);

/** A student gets other coupons. */
const onGetPivoInfo = requestWorker(types.GET_PIVO, requests.getPivoRequestParams, {
  success: ({ studentStatus }) => ({ payload: { studentStatus } }),
  failure: error => ({ payload: { error } }),
  afterSuccess: function* () {
    yield put({ type: createType('GET_TICKETED_COUPONS', 'tickets') });
  },
});

export const userWorkers: Watcher[] = [
  latest(types.SAVE_USER_PROFILE.START, onSaveUserProfile),
  latest(types.SEND_USER_FEEDBACK.START, onSendUserFeedback),
  latest(types.SET_USER_LANGUAGE.START, onSetUserLanguage),
  latest(types.GET_USER_PROFILE.START, onGetUserProfile),
  latest(types.GET_PIVO_INFO, onGetPivoInfo),
  latest(types.SUBMIT_RECOMMEND_CODE.START, onSubmitRecommendCode),
  latest(types.SEND_REFERRER_DATA.START, onSendReferrerData),
  latest(types.UPDATE_USER_ACCEPTED_TERMS.START, onUpdateUserAcceptedTerms),
  latest(types.CHANGE_CONSENTS.START, onChangeConsents),
  ...profileMirror,
];
