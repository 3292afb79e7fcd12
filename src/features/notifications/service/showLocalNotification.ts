import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { isStatusCompleted } from '@/features/orders/rules/orderStatus';
import { appState } from '@/platform/appState/appState';
import { appIsActive } from '@/platform/appState/appStateChanges';
import { defaultChannel } from '@/platform/pushService/defaultChannel';
import { pushService } from '@/platform/pushService/pushService';
import { storage } from '@/platform/storage/storage';
import { isOrderStatusNotification } from '../rules/notificationKinds';
import type { ParsedNotification } from '../rules/parseRemoteMessage';
import { takeTurn } from './takeTurn';

/** Every status of an order takes the id of its first, and so its place. Only a final one leaves at a tap. */
export async function onBeforeCreate(notification: ParsedNotification): Promise<ParsedNotification> {
  const { orderStatus } = notification.payload;
  if (!isOrderStatusNotification(notification) || !orderStatus) return notification;
  const payload = { ...notification.payload, android: { autoCancel: isStatusCompleted(orderStatus.code) } };

  return takeTurn(async () => {
    const stored = JSON.parse((await storage.getItem(asyncStorage.ONGOING_NOTIFICATIONS)) ?? '{}');
    const id: string | undefined = stored.orderstatus?.[orderStatus.orderId];
    if (!id) {
      const orderstatus = { ...stored.orderstatus, [orderStatus.orderId]: notification.id };
      await storage.setItem(asyncStorage.ONGOING_NOTIFICATIONS, JSON.stringify({ ...stored, orderstatus }));
    }
    return { ...notification, id: id || notification.id, payload };
  }).catch(() => notification);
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
