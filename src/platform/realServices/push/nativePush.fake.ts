import type { NotificationHandler, NotificationRequestInput } from 'expo-notifications';

type Message = { data?: Record<string, string | object> };

const tokenListeners = new Set<(token: string) => void>();

const atFirst = () => ({
  token: 'fcm-token' as string | Error,
  /** As on a new Android 13. */
  permission: { status: 'denied', granted: false, canAskAgain: true },
  /** What the guest answers, and how often they were asked. */
  allows: true,
  asked: 0,
  channels: new Set<string>(),
  /** The notifications that are up, by id. */
  shown: new Map<string | undefined, NotificationRequestInput>(),
  lastTap: null as object | null,
  /** What the app has set up. */
  inFront: undefined as ((message: Message) => unknown) | undefined,
  asleep: undefined as ((message: Message) => Promise<unknown>) | undefined,
  onTap: undefined as (() => void) | undefined,
  handler: undefined as NotificationHandler | undefined,
});

/** The phone behind the two packages below. */
export const fakePhone = {
  ...atFirst(),
  tap(id: string) {
    fakePhone.lastTap = { notification: { request: fakePhone.shown.get(id) } };
    fakePhone.onTap?.();
  },
  refreshToken: (token: string) => tokenListeners.forEach(listener => listener(token)),
  reset() {
    Object.assign(fakePhone, atFirst());
    tokenListeners.clear();
  },
};

/** For `@react-native-firebase/messaging`. */
export const fakeMessaging = {
  getMessaging: () => ({}),
  async getToken() {
    if (fakePhone.token instanceof Error) throw fakePhone.token;
    return fakePhone.token;
  },
  onTokenRefresh(_: unknown, listener: (token: string) => void) {
    tokenListeners.add(listener);
    return () => tokenListeners.delete(listener);
  },
  onMessage: (_: unknown, listener: typeof fakePhone.inFront) => void (fakePhone.inFront = listener),
  setBackgroundMessageHandler: (_: unknown, handler: typeof fakePhone.asleep) =>
    void (fakePhone.asleep = handler),
};

/** For `expo-notifications`. */
export const fakeNotifications = {
  AndroidImportance: {},
  AndroidNotificationVisibility: {},
  getPermissionsAsync: async () => fakePhone.permission,
  async requestPermissionsAsync() {
    fakePhone.asked += 1;
    const granted = fakePhone.allows;
    return (fakePhone.permission = { status: granted ? 'granted' : 'denied', granted, canAskAgain: true });
  },
  setNotificationChannelAsync: async (id: string) => void fakePhone.channels.add(id),
  async scheduleNotificationAsync(request: NotificationRequestInput & { trigger: { channelId: string } }) {
    if (!fakePhone.channels.has(request.trigger.channelId)) throw new Error('No such channel');
    fakePhone.shown.set(request.identifier, request);
  },
  dismissAllNotificationsAsync: async () => fakePhone.shown.clear(),
  setNotificationHandler: (handler: NotificationHandler) => void (fakePhone.handler = handler),
  addNotificationResponseReceivedListener: (listener: () => void) => void (fakePhone.onTap = listener),
  getLastNotificationResponse: () => fakePhone.lastTap,
  clearLastNotificationResponse: () => void (fakePhone.lastTap = null),
};
