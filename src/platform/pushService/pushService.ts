/*
 * Gives the app the linked push service, or else one that lives inside the app. There, a message
 * from the demo server passes `receive`, which hands it either to the configured `onNotification`
 * or to the `onMessage` listeners. Notifications go to the tray, and a tap on one comes back
 * through `onNotification`. Listening starts with the first handler of either kind and then goes
 * on.
 */
import { linkedServices } from '../realServices/linkedServices';
import { standInMark } from '../storage/createStorage';
import { deviceStore } from '../storage/deviceStore';
import { randomUUID } from '../uuid/uuid';
import type { LocalNotification, PushOptions, PushService, RemoteMessage } from './contract';
import { listenToDemoServer } from './listenToDemoServer';
import { notificationTray } from './notificationTray';
import { routeMessage } from './routeMessage';

/**
 * Stands in for the push services inside the app: messages come from the demo server where there is one, and
 * notifications are shown within the app.
 */
const tokenKey = `${standInMark}pushToken`;
const options: PushOptions = {};
const messageListeners = new Set<(message: RemoteMessage) => void>();
let listening = false;
let token: Promise<string> | undefined;

async function loadToken() {
  const [[, held] = ['', null]] = await deviceStore.read([tokenKey]);
  if (held) return held;
  const made = randomUUID();
  // Written before it is given out: if the write fails, nobody gets a token that the next launch
  // would not know.
  await deviceStore.write([[tokenKey, made]]);
  return made;
}

function getToken() {
  // The promise is kept, not its value, so callers at the same time share one load and can't make
  // two tokens. A failure clears it, and the next call tries again.
  token ??= loadToken().catch(error => {
    token = undefined;
    throw error;
  });
  return token;
}

function receive(message: RemoteMessage) {
  const routed = routeMessage(message);
  if (routed.layer === 'older') options.onNotification?.(routed.notification);
  else messageListeners.forEach(listener => listener(message));
}

function listen() {
  if (!listening) listenToDemoServer(receive);
  listening = true;
}

const onTap = ({ id, payload }: LocalNotification) =>
  payload && options.onNotification?.({ id, userInteraction: true, payload });

const standIn: PushService = {
  configure(changed) {
    Object.assign(options, changed);
    // If the token can't be loaded, `onRegister` is just not called; `getToken` itself still
    // rejects for its own callers.
    if (changed.onRegister) getToken().then(changed.onRegister, () => {});
    if (options.onNotification) listen();
  },
  getToken,
  // The token of an installation stays the same.
  onTokenRefresh: () => () => {},
  getPermission: async () => 'granted',
  requestPermission: async () => 'granted',
  onMessage(listener) {
    listen();
    messageListeners.add(listener);
    return () => void messageListeners.delete(listener);
  },
  createChannel: async channel => channel.id,
  show: async notification => notificationTray.add(notification, () => onTap(notification)),
  dismissAll: async () => notificationTray.clear(),
};

export const pushService = linkedServices.push?.() ?? standIn;
