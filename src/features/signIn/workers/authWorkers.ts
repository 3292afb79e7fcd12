import type { StartData, UserProfile } from '@/api/records';
import { selectStartDataParams } from '@/core/config/selectors';
import { errorBodyOf, fetchData, type FetchFailure } from '@/core/requests/fetchData';
import { types as appTypes } from '@/core/session/appActions';
import * as auth from '@/core/session/authActions';
import { inSession } from '@/core/session/sessionNumber';
import type { ActionOf } from '@/core/state/Actions';
import type { RootState } from '@/core/state/RootState';
import { call, put, read } from '@/core/state/workers/effects';
import { requestWorker } from '@/core/state/workers/requestWorker';
import { latest, type Watcher } from '@/core/state/workers/watch';
import * as requests from './authRequests';

const { types } = auth;

type Reply = StartData | UserProfile | null;

/** Start data that name no guest would end the session instead of beginning one. */
function startDataOf(reply: Reply) {
  if (reply && 'user' in reply && reply.user?.id) return reply;
  throw new Error('The reply names no guest');
}

/** The reply of a sign-in is taken like the answer to the request for start data. */
const asStartData = {
  errorOf: errorBodyOf,
  beforeSuccess: startDataOf,
  *afterSuccess(reply: Reply) {
    yield* put({ type: appTypes.GET_START_DATA.SUCCESS, response: startDataOf(reply) });
  },
};

const onSignInByPassword = requestWorker(
  types.SIGN_IN_BY_PASSWORD,
  (state, { payload }) => requests.getSignInByPasswordRequestParams(state, payload),
  asStartData,
);

export const onSignUp = requestWorker(
  types.SIGN_UP,
  (state, { payload }) => requests.getSignUpRequestParams(state, payload),
  asStartData,
);

/** Its dispatcher gets the profile, whether that comes alone or within start data. */
function* onLogIn(action: ActionOf<typeof types.LOG_IN.START>) {
  const query = yield* read(selectStartDataParams);
  const request = (state: RootState) => requests.getLogInRequestParams(state, action.payload, query);
  if (!query.initialData)
    return yield* requestWorker(types.LOG_IN, request, { errorOf: errorBodyOf })(action);

  const { onSuccess, onFailure } = action.meta;
  const tellProfile = (reply: Reply) => typeof onSuccess === 'function' && onSuccess(startDataOf(reply).user);
  yield* requestWorker(types.LOG_IN, request, {
    ...asStartData,
    success: reply => ({ response: startDataOf(reply).user }),
  })({ ...action, meta: { onSuccess: tellProfile, onFailure } });
}

const onSignOut = requestWorker(
  types.SIGN_OUT,
  (state, { payload }) => requests.getSignOutRequestParams(state, payload.params),
  { errorOf: errorBodyOf, callbackAlone: ['onSuccess'] },
);

/** Tells only of a failure. The server may confirm with a body that is no JSON. */
function* onReSendVerify({ payload }: ActionOf<typeof types.RE_SEND_VERIFY.START>) {
  if (payload.toggleFlag) return;
  yield* put({ type: types.RE_SEND_VERIFY.REQUEST });
  const { url, options } = yield* read(requests.getResendRequestParams);
  const statusOf = (failure?: FetchFailure) => failure?.http?.response.status;
  const send = () => fetchData(url, options).then(() => 200, statusOf);
  const status = yield* inSession(call(send));
  if (status !== 200) yield* put({ type: types.RE_SEND_VERIFY.FAILURE });
}

export const onVerifyEmail = requestWorker(
  types.VERIFY_EMAIL,
  (state, { payload }) => requests.getVerifyEmailRequestParams(state, payload),
  { success: (response, { payload }) => ({ response, payload }) },
);

export const onSearchSignUpPushNotification = requestWorker(types.SEARCH_SIGN_UP_PN, (state, { payload }) =>
  requests.getSearchSignUpPushNotificationParams(state, payload),
);

export const onSendOtp = requestWorker(
  types.SEND_OTP,
  (state, { payload }) => requests.getSendOtpParams(state, payload),
  {
    request: auth.sendOtpRequest,
    success: auth.sendOtpSuccess,
    failure: auth.sendOtpFailure,
    errorOf: errorBodyOf,
  },
);

export const onInitSignIn = requestWorker(
  types.INIT_SIGN_IN,
  (state, { payload }) => requests.getInitSignInParams(state, payload),
  {
    request: auth.initSignInRequest,
    success: auth.initSignInSuccess,
    failure: auth.initSignInFailure,
    callbackAlone: ['onFailure'],
  },
);

export const authWorkers: Watcher[] = [
  latest(types.SIGN_IN_BY_PASSWORD.START, onSignInByPassword),
  latest(types.LOG_IN.START, onLogIn),
  latest(types.SIGN_UP.START, onSignUp),
  latest(types.SIGN_OUT.START, onSignOut),
  latest(types.RE_SEND_VERIFY.START, onReSendVerify),
  latest(types.VERIFY_EMAIL.START, onVerifyEmail),
  latest(types.SEARCH_SIGN_UP_PN.START, onSearchSignUpPushNotification),
  latest(types.SEND_OTP.START, onSendOtp),
  latest(types.INIT_SIGN_IN.START, onInitSignIn),
];
