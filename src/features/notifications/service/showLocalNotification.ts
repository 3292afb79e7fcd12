import { isStatusCompleted } from '@/features/orders/rules/orderStatus';
import { appState } from '@/platform/appState/appState';
import { appIsActive } from '@/platform/appState/appStateChanges';
import { defaultChannel } from '@/platform/pushService/defaultChannel';
import { pushService } from '@/platform/pushService/pushService';
import { isOrderStatusNotification } from '../rules/notificationKinds';
import type { ParsedNotification } from '../rules/parseRemoteMessage';
import { orderNotificationId } from './orderNotificationId';
import { takeTurn } from './takeTurn';

/** An order has one notification. Only its final status leaves at a tap. */
export async function onBeforeCreate(notification: ParsedNotification): Promise<ParsedNotification> {
  const { orderStatus } = notification.payload;
  if (!isOrderStatusNotification(notification) || !orderStatus) return notification;
  const payload = { ...notification.payload, android: { autoCancel: isStatusCompleted(orderStatus.code) } };
  const id = await takeTurn(() => orderNotificationId(orderStatus.orderId, notification.id));
  return { ...notification, id, payload };
}

/** The newer layer's notification, unless it is silent for where the app is. */
export async function showLocalNotification(notification: ParsedNotification) {
  const { id, payload, silentInForeground, silentInBackground } = notification;
  if (appIsActive(appState.get()) ? silentInForeground : silentInBackground) return id;
  await pushService.show({
    id: String(id),
    channelId: await pushService.createChannel(defaultChannel),
    title: payload.popupTitle || 'Notification',
    subtitle: payload.popupSubtitle || '',
    message: payload.message || '',
    autoCancel: payload.android?.autoCancel !== false,
    soundName: 'default',
    data: {
      tavlero: JSON.stringify(payload),
      silentInForeground: JSON.stringify(silentInForeground),
      silentInBackground: JSON.stringify(silentInBackground),
    },
  });
  return id;
}
