import { buffers, eventChannel } from 'redux-saga';
import { getApiUrl } from '@/core/config/selectors';
import { noteChange } from '@/core/requests/askLatest';
import { setFcmToken, types as appTypes } from '@/core/session/appActions';
import { call, fork, put, read, takeFrom } from '@/core/state/workers/effects';
import { latest, type Watcher } from '@/core/state/workers/watch';
import { EVENTS } from '@/features/analytics/rules/events';
import { logEvent } from '@/features/analytics/state/analyticsActions';
import type { RemoteMessage } from '@/platform/pushService/contract';
import { pushService } from '@/platform/pushService/pushService';
import { parseRemoteMessage } from '../rules/parseRemoteMessage';
import { markNotificationReceived } from '../service/markNotificationReceived';
import { registerPushNotification } from '../state/notificationActions';

/** Works through what a subscription tells, one at a time, until the worker is cancelled. */
function* forEach<Value extends string | object>(
  subscribe: (listener: (value: Value) => void) => () => void,
  handle: (value: Value) => unknown,
) {
  const channel = eventChannel<Value>(subscribe, buffers.expanding());
  try {
    while (true) {
      const value = yield* takeFrom(channel);
      yield* call(handle, value);
    }
  } finally {
    channel.close();
  }
}

function* onToken(token: string) {
  yield* put(setFcmToken(token));
}

function* onMessage(message: RemoteMessage) {
  noteChange();
  const notification = parseRemoteMessage(message);
  const apiUrl = yield* read(getApiUrl);
  yield* put(logEvent(EVENTS.PN_RECIEVED));
  yield* put(registerPushNotification(notification));
  if (notification) void markNotificationReceived(apiUrl, notification.id);
}

const watchTokens = () => forEach<string>(listener => pushService.onTokenRefresh(listener), onToken);
const watchPushMessages = () =>
  forEach<RemoteMessage>(listener => pushService.onMessage(listener), onMessage);

/** The newer push layer. Every start of a session ends it and begins it anew. */
function* startMessaging() {
  try {
    const token = yield* call(() => pushService.getToken());
    const permission = yield* call(() => pushService.getPermission());
    yield* fork(watchTokens);
    yield* put(setFcmToken(token));
    if (permission === 'undecided') yield* call(() => pushService.requestPermission());
    yield* call(watchPushMessages);
  } catch {
    // A phone without the messaging service runs the app all the same: orders are polled.
  }
}

export const initPushNotifications: Watcher[] = [latest(appTypes.INIT, startMessaging)];
