/*
 * Keeps push messaging in memory, so that a test can play the server, the phone and the guest.
 * `pushService` is the side the app calls, and `fakePush` drives it and shows what it did. Both
 * work on the same options and listener sets, so a message or a tap reaches whatever was
 * configured or subscribed before it.
 */
import type { LocalNotification, PushOptions, PushPermission, PushService, RemoteMessage } from './contract';
import { routeMessage } from './routeMessage';

const options: PushOptions = {};
const messageListeners = new Set<(message: RemoteMessage) => void>();
const tokenListeners = new Set<(token: string) => void>();

export const fakePush = {
  token: 'push-token',
  permission: 'granted' as PushPermission,
  /** How often the guest was asked for permission. */
  asked: 0,
  /** The notifications that are up, by id. */
  shown: new Map<string, LocalNotification>(),
  options,
  notify: (notification: Parameters<NonNullable<PushOptions['onNotification']>>[0]) =>
    options.onNotification?.(notification),
  send: (message: RemoteMessage) => messageListeners.forEach(listener => listener(message)),
  /** A message from the server: it reaches one of the two layers. */
  async deliver(message: RemoteMessage): Promise<unknown> {
    // The routing reads the platform and the app's state at this moment, so a test sets both
    // before it delivers.
    const routed = routeMessage(message);
    return routed.layer === 'older' ? fakePush.notify(routed.notification) : fakePush.send(message);
  },
  // An id that is not up still notifies, with an undefined payload.
  tap: (id: string): unknown =>
    fakePush.notify({ id, userInteraction: true, payload: fakePush.shown.get(id)?.payload }),
  reset() {
    fakePush.shown.clear();
    messageListeners.clear();
    tokenListeners.clear();
    // Changes the object in place, since the service reads its fields at each call.
    Object.assign(fakePush, { permission: 'granted', asked: 0 });
  },
  refreshToken: (token: string) => tokenListeners.forEach(listener => listener(token)),
};

export const pushService: PushService = {
  configure(changed) {
    Object.assign(options, changed);
    changed.onRegister?.(fakePush.token);
  },
  getToken: async () => fakePush.token,
  onTokenRefresh(listener) {
    tokenListeners.add(listener);
    return () => void tokenListeners.delete(listener);
  },
  getPermission: async () => fakePush.permission,
  async requestPermission() {
    fakePush.asked += 1;
    return fakePush.permission;
  },
  onMessage(listener) {
    messageListeners.add(listener);
    return () => void messageListeners.delete(listener);
  },
  createChannel: async channel => channel.id,
  // A second notification with the same id takes the place of the first.
  show: async notification => void fakePush.shown.set(notification.id, notification),
  dismissAll: async () => fakePush.shown.clear(),
};
