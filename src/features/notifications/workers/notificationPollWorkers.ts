import { eventChannel, type Task } from 'redux-saga';
import type { Notice } from '@/api/records';
import { apiRequest } from '@/core/requests/apiRequest';
import { fetchData } from '@/core/requests/fetchData';
import { path, inQuery } from '@/core/requests/path';
import { types as appTypes } from '@/core/session/appActions';
import { getAppStartData, getAppState } from '@/core/session/selectors';
import { inSession } from '@/core/session/sessionNumber';
import type { ActionOf } from '@/core/state/Actions';
import type { RootState } from '@/core/state/RootState';
import { call, cancel, fork, put, read, take, takeFrom } from '@/core/state/workers/effects';
import type { Watcher } from '@/core/state/workers/watch';
import { updateStatusByNotification } from '@/features/orders/state/newerOrderActions';
import { appBecomesActive, appBecomesInactive, appIsInactive } from '@/platform/appState/appStateChanges';

const POLL_PERIOD = 30000;

/** The pushes since this time have not been asked for. */
type Span = { fromTimestamp: number };

export const getNotificationsFromTimestampRequest = (state: RootState, { fromTimestamp }: Span) =>
  apiRequest(state, 'GET', path`/pushnotifications${inQuery({ fromTimestamp })}`);

function* poll(span: Span) {
  const state = yield* read();
  // The start data name the guest, and bring the secret that signs the request.
  if (!getAppStartData(state)) return;
  const sentAt = Date.now();
  try {
    const { url, options } = getNotificationsFromTimestampRequest(state, span);
    const { response } = yield* inSession(call(fetchData<Notice[] | null>, url, options));
    const orderIds = new Set(response?.flatMap(notice => notice?.data?.tavlero?.orderStatus?.orderId || []));
    for (const orderId of orderIds) yield* put(updateStatusByNotification(String(orderId)));
    span.fromTimestamp = sentAt;
  } catch {
    // The next poll asks for the same span.
  }
}

function* keepPolling(span: Span, catchUp: boolean) {
  if (catchUp) yield* poll(span);
  // Without a buffer: a tick that comes during a poll is skipped.
  const ticks = eventChannel<true>(tick => {
    const timer = setInterval(() => tick(true), POLL_PERIOD);
    return () => clearInterval(timer);
  });
  try {
    while (true) {
      yield* takeFrom(ticks);
      yield* poll(span);
    }
  } finally {
    ticks.close();
  }
}

/** Asks for the pushes that may not have come, while the app is in front. */
function* watchPoll() {
  const span: Span = { fromTimestamp: Date.now() };
  let polling: Task | undefined;
  while (true) {
    const action: ActionOf<typeof appTypes.SET_APP_STATE | typeof appTypes.GET_START_DATA.SUCCESS> =
      yield* take([appTypes.SET_APP_STATE, appTypes.GET_START_DATA.SUCCESS]);
    const change = action.type === appTypes.SET_APP_STATE ? action.payload : null;
    const returns = change !== null && appBecomesActive(change.prevAppState, change.appState);
    if (change && !returns && !appBecomesInactive(change.prevAppState, change.appState)) continue;

    if (polling) yield* cancel(polling);
    const appState = yield* read(getAppState);
    if (!appIsInactive(appState)) polling = yield* fork(keepPolling, span, returns);
  }
}

export const notificationPollWorkers: Watcher[] = [watchPoll];
