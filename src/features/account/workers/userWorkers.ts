import type { UserProfile } from '@/api/records';
import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { storageSet } from '@/core/helpers/storage/storageSet';
import { errorBodyOf } from '@/core/requests/fetchData';
import { setUserToken } from '@/core/session/appActions';
import type { ActionOf } from '@/core/state/Actions';
import { createType } from '@/core/state/createType';
import { call, put } from '@/core/state/workers/effects';
import { requestWorker } from '@/core/state/workers/requestWorker';
import { latest, type Watcher } from '@/core/state/workers/watch';
import { demandProfile, isProfile } from '../rules/isProfile';
import { getPivoFailure, getPivoRequest, getPivoSuccess, types } from '../state/profileActions';
import { profileMirror } from './profileMirror';
import { saveProfileOnDevice } from './saveProfileOnDevice';
import * as requests from './userRequests';

async function takeProfile(profile: UserProfile | null) {
  demandProfile(profile);
  await saveProfileOnDevice(profile);
}

const fetchProfile = requestWorker(types.GET_USER_PROFILE, requests.createGetUserProfileRequestParams, {
  beforeSuccess: takeProfile,
  callbackAlone: ['onFailure'],
});

/** The guest may have become another one, by confirming an e-mail address: later requests name the new id. */
export function* onGetUserProfile({ type, meta }: ActionOf<typeof types.GET_USER_PROFILE.START>) {
  function* onSuccess(profile: unknown) {
    const id = isProfile(profile) && profile.id;
    if (typeof meta.onSuccess === 'function') yield* call(meta.onSuccess);
    if (!id) return;
    yield* put(setUserToken(id));
    yield* call(storageSet, asyncStorage.USER_ID, id);
  }
  yield* fetchProfile({ type, meta: { ...meta, onSuccess } });
}

const onSaveUserProfile = requestWorker(
  types.SAVE_USER_PROFILE,
  (state, { payload }) => requests.getSaveUserProfileRequestParams(state, payload),
  { beforeSuccess: takeProfile, errorOf: errorBodyOf, callbackAlone: ['onSuccess'] },
);

const onSendUserFeedback = requestWorker(
  types.SEND_USER_FEEDBACK,
  (state, { payload }) => requests.getSendUserFeedbackRequestParams(state, payload),
  { errorOf: errorBodyOf, callbackAlone: ['onSuccess'] },
);

const onSetUserLanguage = requestWorker(
  types.SET_USER_LANGUAGE,
  (state, { payload }) => requests.setUserLanguageApi(state, payload),
  {
    beforeSuccess: takeProfile,
  },
);

export const onUpdateUserAcceptedTerms = requestWorker(
  types.UPDATE_USER_ACCEPTED_TERMS,
  (state, { payload }) => requests.getUpdateUserAcceptedTermsRequestParams(state, payload),
  { beforeSuccess: demandProfile },
);

const changeConsents = requestWorker(
  types.CHANGE_CONSENTS,
  (state, { payload }) => requests.getChangeConsentsParams(state, payload.params),
  { beforeSuccess: takeProfile },
);

/** Its callbacks are not waited for: what they go on to do is no part of the request. */
export function* onChangeConsents({ meta, ...action }: ActionOf<typeof types.CHANGE_CONSENTS.START>) {
  const unawaited =
    <Value>(callback?: (value: Value) => unknown) =>
    (value: Value) =>
      void (typeof callback === 'function' && callback(value));
  yield* changeConsents({
    ...action,
    meta: { onSuccess: unawaited(meta.onSuccess), onFailure: unawaited(meta.onFailure) },
  });
}

export const onSubmitRecommendCode = requestWorker(types.SUBMIT_RECOMMEND_CODE, (state, { payload }) =>
  requests.getSubmitRecomendCodeRequestParams(state, payload),
);

export const onSendReferrerData = requestWorker(types.SEND_REFERRER_DATA, (state, { payload }) =>
  requests.getSendReferrerDataRequestParams(state, payload),
);

/** A student gets other coupons. */
const onGetPivoInfo = requestWorker(types.GET_PIVO, requests.getPivoRequestParams, {
  request: getPivoRequest,
  success: reply => {
    if (!reply) throw new Error('The reply holds no student status');
    return getPivoSuccess(reply.studentStatus);
  },
  failure: getPivoFailure,
  afterSuccess: function* () {
    yield* put({ type: createType('GET_TICKETED_COUPONS', 'tickets') });
  },
});

export const userWorkers: Watcher[] = [
  latest(types.SAVE_USER_PROFILE.START, onSaveUserProfile),
  latest(types.SEND_USER_FEEDBACK.START, onSendUserFeedback),
  latest(types.SET_USER_LANGUAGE.START, onSetUserLanguage),
  latest(types.GET_USER_PROFILE.START, onGetUserProfile),
  latest(types.GET_PIVO_INFO, () => onGetPivoInfo({ type: types.GET_PIVO.START })),
  latest(types.SUBMIT_RECOMMEND_CODE.START, onSubmitRecommendCode),
  latest(types.SEND_REFERRER_DATA.START, onSendReferrerData),
  latest(types.UPDATE_USER_ACCEPTED_TERMS.START, onUpdateUserAcceptedTerms),
  latest(types.CHANGE_CONSENTS.START, onChangeConsents),
  ...profileMirror,
];
