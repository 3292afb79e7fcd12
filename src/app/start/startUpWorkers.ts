import { getAppConfiguration, selectStartDataParams } from '@/core/config/selectors';
import { constants } from '@/core/helpers/constants';
import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { storageSet } from '@/core/helpers/storage/storageSet';
import { apiRequest } from '@/core/requests/apiRequest';
import { getDeviceCountry, getDeviceInfoHeader, getRandomUUID } from '@/core/requests/device';
import type { FetchFailure } from '@/core/requests/fetchData';
import { path, inQuery } from '@/core/requests/path';
import * as app from '@/core/session/appActions';
import { getClientToken, getUserToken } from '@/core/session/selectors';
import type { ActionOf } from '@/core/state/Actions';
import type { RootState } from '@/core/state/RootState';
import { call, put, read } from '@/core/state/workers/effects';
import { requestWorker } from '@/core/state/workers/requestWorker';
import { every, latest, type Watcher } from '@/core/state/workers/watch';
import { setStartGuideFlag } from '@/features/account/state/profileActions';
import { analyticsServices } from '@/platform/analyticsServices/analyticsServices';
import { logError } from '@/platform/logError';
import { storage } from '@/platform/storage/storage';
import { cacheImages } from './cacheImages';

const { APP_UNLOCK_KEY, START_GUIDE_REVIEWED, CLIENT_TOKEN, USER_ID, PROFILE, CONFIGURATION } = asyncStorage;

/** Brings the session back from the device. The very first start gives the installation its client token. */
function* restoreSession() {
  const keys = [APP_UNLOCK_KEY, START_GUIDE_REVIEWED, CLIENT_TOKEN, USER_ID];
  const stored = new Map<string, string | null>(yield* call(storage.multiGet, keys));
  const storedToken = stored.get(CLIENT_TOKEN);
  const clientToken: string = storedToken || (yield* call(getRandomUUID));

  yield* put(app.setAppUnlockKey(stored.get(APP_UNLOCK_KEY) ?? null));
  yield* put(setStartGuideFlag(stored.get(START_GUIDE_REVIEWED) ?? null));
  yield* put(app.setDeviceInfo(getDeviceInfoHeader()));
  yield* put(app.setDeviceCountry(getDeviceCountry()));
  // Whoever hears of the token may count on finding it again after a restart, unless the device is full.
  if (!storedToken) yield* call(storageSet, CLIENT_TOKEN, clientToken);
  yield* put(app.manageTokens(clientToken, stored.get(USER_ID) ?? null));
}

export function* init({ meta }: ActionOf<typeof app.types.INIT>) {
  const clientToken = yield* read(getClientToken);
  if (clientToken && meta.noDataLoading) {
    const userToken = yield* read(getUserToken);
    yield* put(app.manageTokens(clientToken, userToken));
  } else if (clientToken) {
    yield* put(app.getStartData());
  } else {
    try {
      yield* call(restoreSession);
    } catch (error) {
      logError('Session', error);
      yield* put(app.getStartData());
    }
  }
}

export const getStartDataRequestParams = (state: RootState, isUrgent = false) =>
  apiRequest(state, 'GET', path`/initialdata${inQuery(selectStartDataParams(state))}`, undefined, {
    isUrgent,
  });

/** The loading page picks the next page by the status of a refusal: `error` is `{ response: { status } }`. */
export const getStartData = requestWorker(
  app.types.GET_START_DATA,
  (state, { meta }) => getStartDataRequestParams(state, meta.isUrgent),
  { errorOf: (failure?: FetchFailure) => failure?.http },
);

/** Keeps what a start without a connection needs, and has the brand's pictures ready. */
export async function backupLocalData({ response }: ActionOf<typeof app.types.GET_START_DATA.SUCCESS>) {
  const { user, systemSettings, preload } = response;
  const copies: [string, string][] = [
    [PROFILE, JSON.stringify(user)],
    [USER_ID, user.id],
    [constants.asyncStorageKeys.userIdToken, user.id],
  ];
  if (systemSettings) copies.push([CONFIGURATION, JSON.stringify(systemSettings)]);
  await storage.multiSet(copies);
  await cacheImages(preload);
}

export function* restoreLocalData() {
  const settings = yield* call(storage.getItem, CONFIGURATION);
  if (!settings) return;
  const configuration = yield* read(getAppConfiguration);
  yield* put(app.setConfiguration({ ...configuration, ...JSON.parse(settings) }));
}

function* setAnalyticsUser() {
  const userToken = yield* read(getUserToken);
  analyticsServices.firebase.setUserId(userToken);
}

export const startUpWorkers: Watcher[] = [
  latest(app.types.INIT, init),
  latest(app.types.GET_START_DATA.START, getStartData),
  latest(app.types.GET_START_DATA.FAILURE, restoreLocalData),
  latest(app.types.GET_START_DATA.SUCCESS, backupLocalData),
  every([app.types.GET_START_DATA.SUCCESS, app.types.MANAGE_TOKENS], setAnalyticsUser),
];
