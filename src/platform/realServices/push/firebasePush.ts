import * as FCM from '@react-native-firebase/messaging';
import type { PushOptions, PushService, RemoteMessage } from '../../pushService/contract';
import { routeMessage } from '../../pushService/routeMessage';
import { getPermission, requestPermission } from './notificationPermission';
import { createChannel, dismissAll, onTap, show, showInFront, takeTap } from './notifications';

/** How long a message may keep a sleeping app awake. */
const AWAKE_TIME = 10_000;

type Arrived = { data?: Record<string, string | object> };

/** iOS hands over as records what the server didn't send as texts. */
const asTexts = ({ data = {} }: Arrived): RemoteMessage => ({
  data: Object.fromEntries(
    Object.entries(data).map(([key, value]) => [
      key,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  ),
});

/** Messages come by Firebase Cloud Messaging, and the notifications for them are the app's own. */
export function createFirebasePush(): PushService {
  const messaging = FCM.getMessaging();
  const options: PushOptions = {};
  const listeners = new Set<(message: RemoteMessage) => void>();
  /** The newer layer begins to listen only when it has the token and the guest's answer. */
  const unheard: RemoteMessage[] = [];
  let listening = false;

  /**
   * The first token may come long after the start, and until then the package refuses: iOS has to register the phone
   * with Apple, and without a connection neither platform gets one.
   */
  const getToken = () =>
    new Promise<string>(resolve => {
      const take = (token: string) => {
        stop();
        resolve(token);
      };
      const stop = FCM.onTokenRefresh(messaging, take);
      FCM.getToken(messaging).then(take, () => {});
    });

  /** Ends when the older layer has the notification up and the receipt sent. */
  async function receive(arrived: Arrived, inFront?: boolean) {
    const message = asTexts(arrived);
    const routed = routeMessage(message, inFront);
    if (routed.layer === 'older') {
      const beside: Promise<unknown>[] = [];
      await options.onNotification?.(routed.notification, work => beside.push(work));
      await Promise.allSettled(beside);
    } else if (listeners.size === 0) {
      unheard.push(message);
    } else {
      listeners.forEach(listener => listener(message));
    }
  }

  const receiveAsleep = (arrived: Arrived) =>
    new Promise<void>(resolve => {
      const timer = setTimeout(resolve, AWAKE_TIME);
      void receive(arrived, false).finally(() => {
        clearTimeout(timer);
        resolve();
      });
    });

  function handOverTap() {
    const tap = options.popInitialNotification && takeTap();
    if (tap) options.onNotification?.(tap);
  }

  /** Not before the older layer is there: iOS delivers the message that woke the app as soon as it has a handler. */
  function listen() {
    listening = true;
    showInFront();
    onTap(handOverTap);
    FCM.onTokenRefresh(messaging, token => options.onRegister?.(token));
    FCM.onMessage(messaging, arrived => receive(arrived));
    FCM.setBackgroundMessageHandler(messaging, receiveAsleep);
  }

  return {
    // The sender id is not needed: the brand's Firebase file names it.
    configure(changed) {
      Object.assign(options, changed);
      if (options.onNotification && !listening) listen();
      if (changed.onRegister) void getToken().then(changed.onRegister);
      if (changed.requestPermissions) requestPermission().catch(() => {});
      handOverTap();
    },
    getToken,
    onTokenRefresh: listener => FCM.onTokenRefresh(messaging, listener),
    getPermission,
    requestPermission,
    onMessage(listener) {
      listeners.add(listener);
      unheard.splice(0).forEach(message => listener(message));
      return () => void listeners.delete(listener);
    },
    createChannel,
    show,
    dismissAll,
  };
}
