import * as Notifications from 'expo-notifications';
import type { LocalNotification, NotificationChannel, PushNotification } from '../../pushService/contract';
import { defaultChannel } from '../../pushService/defaultChannel';

const VIBRATION = 300;

/** Android takes any name for a file of the app, and complains of a missing "default". */
const isOwnSound = (name: string | null | undefined): name is string => Boolean(name) && name !== 'default';

/** Only Android has channels. From version 8 on they decide how a notification sounds and vibrates. */
export async function createChannel(channel: NotificationChannel) {
  const { AndroidImportance: Importance, AndroidNotificationVisibility: Visibility } = Notifications;
  const { id, name, sound, importance = 'default', visibility = 'private' } = channel;
  await Notifications.setNotificationChannelAsync(id, {
    name,
    importance: { low: Importance.LOW, default: Importance.DEFAULT, high: Importance.HIGH }[importance],
    lockscreenVisibility: {
      public: Visibility.PUBLIC,
      private: Visibility.PRIVATE,
      secret: Visibility.SECRET,
    }[visibility],
    enableVibrate: true,
    vibrationPattern: [0, VIBRATION],
    ...(isOwnSound(sound) && { sound }),
  });
  return id;
}

/** The package has no ticker, and always lets the message unfold. */
export async function show(notification: LocalNotification) {
  const { id, title, subtitle, message, soundName, vibrate, vibration = VIBRATION, payload } = notification;
  const audible = notification.playSound !== false;
  await Notifications.scheduleNotificationAsync({
    identifier: id,
    content: {
      title,
      body: notification.bigText || message,
      ...(subtitle && { subtitle }),
      sound: audible && (isOwnSound(soundName) ? soundName : true),
      ...(vibrate && { vibrate: [0, vibration] }),
      ...(!audible && { interruptionLevel: 'passive' }),
      sticky: notification.ongoing ?? false,
      autoDismiss: notification.autoCancel ?? true,
      data: { ...notification.data, ...(payload && { payload }) },
    },
    trigger: { channelId: notification.channelId ?? (await createChannel(defaultChannel)) },
  });
}

export const dismissAll = () => Notifications.dismissAllNotificationsAsync();

/** Without a handler, nothing shows while the app is in front. */
export function showInFront() {
  Notifications.setNotificationHandler({
    async handleNotification({ request: { content, trigger } }) {
      // iOS asks about the server's own alerts too. The layers show their own notification for those.
      const ours = !(trigger && 'type' in trigger && trigger.type === 'push');
      const loud = ours && Boolean(content.sound);
      return { shouldShowList: ours, shouldShowBanner: loud, shouldPlaySound: loud, shouldSetBadge: loud };
    },
  });
}

/**
 * The newest tap, once. The phone keeps it until it is taken, so it makes no difference whether it came before the
 * script ran. A notification without a payload only opens the app.
 */
export function takeTap(): PushNotification | undefined {
  const request = Notifications.getLastNotificationResponse()?.notification.request;
  if (!request) return;
  Notifications.clearLastNotificationResponse();
  const payload = request.content.data?.payload;
  if (typeof payload === 'string') return { id: request.identifier, userInteraction: true, payload };
}

export const onTap = (listener: () => void) =>
  Notifications.addNotificationResponseReceivedListener(listener);
