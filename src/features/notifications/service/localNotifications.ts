import { TYPE_MARKETINGMESSAGE, TYPE_ORDERSTATUS } from '@/api/pushTypes';
import type { Id, OrderRecord, PushPayload } from '@/api/records';
import { storageSet } from '@/core/helpers/storage/storageSet';
import { textOf, texts } from '@/core/texts/texts';
import { pushService } from '@/platform/pushService/pushService';
import { storage } from '@/platform/storage/storage';
import { isSilent } from '../rules/isSilent';
import type { QueuedPush } from '../state/pushNotificationReducer';
import { orderNotificationId } from './orderNotificationId';
import { takeTurn } from './takeTurn';

/** The last pushes that were shown, newest first. */
const SHOWN = 'notifications';
const KEPT_PUSHES = 20;
/** The settings of each order's notification, until the order ends. */
const ONGOING = 'ongoingNotifications';

type Settings = {
  notificationId: string;
  ticker?: string;
  bigText?: string;
  ongoing: false;
  autoCancel: boolean;
  orderId?: string;
};

const newId = () => String(Math.floor(990000 * Math.random()) + 10000);
const orderTitle = (verificationCode: Id = '') => `${texts.order} ${verificationCode}`;

/** What can't be read counts as empty: it must not keep every later notification from the guest. */
async function readList<Item>(key: string): Promise<Item[]> {
  try {
    return JSON.parse((await storage.getItem(key)) ?? '[]').filter(Boolean);
  } catch {
    return [];
  }
}

const getPushNotificationInitialConfig = ({ id, data }: QueuedPush): Settings => ({
  notificationId: id ?? newId(),
  ticker: data.tavlero.popupTitle,
  bigText: data.tavlero.message,
  ongoing: false,
  autoCancel: true,
});

/** An order has one notification. Only its last status leaves at a tap. */
async function generateOrderStatusPushNotification(
  { orderId, code, verificationCode }: NonNullable<PushPayload['orderStatus']>,
  initial: Settings,
) {
  const entries = await readList<Settings>(ONGOING);
  const entry = entries.find(other => other.orderId === orderId);
  const ended = code === 'completed' || code === 'rejected';
  const settings: Settings = {
    notificationId: await orderNotificationId(orderId, entry?.notificationId ?? initial.notificationId),
    ticker: entry?.ticker ?? orderTitle(verificationCode),
    bigText: textOf(`orderStatus_${code}`) || initial.bigText,
    ongoing: false,
    autoCancel: ended,
    orderId,
  };
  const kept = ended ? entries.filter(other => other !== entry) : entry ? entries : [...entries, settings];
  await storageSet(ONGOING, JSON.stringify(kept));
  return settings;
}

async function registerLocalNotification(record: QueuedPush) {
  const { type, orderStatus } = record.data.tavlero;
  let settings = getPushNotificationInitialConfig(record);
  if (type === TYPE_ORDERSTATUS && orderStatus)
    settings = await generateOrderStatusPushNotification(orderStatus, settings);

  const { notificationId, ticker = '', bigText = '', ongoing, autoCancel } = settings;
  if (!ticker && !bigText) return;
  await pushService.show({
    id: notificationId,
    title: ticker,
    ticker,
    message: bigText,
    bigText,
    vibrate: !isSilent(record),
    vibration: 300,
    playSound: !isSilent(record),
    soundName: record.sound,
    payload: JSON.stringify(record),
    ongoing,
    autoCancel,
  });
}

/** With the app in front only orders and messages get a notification. */
export async function runActiveModeSpecialCases(record: QueuedPush) {
  const { type } = record.data.tavlero;
  if (type === TYPE_ORDERSTATUS || type === TYPE_MARKETINGMESSAGE)
    await takeTurn(() => registerLocalNotification(record));
}

/** A silent push shows nothing, unless it is an order's status. */
export async function setLocalPN(record: QueuedPush) {
  if (isSilent(record) && record.data.tavlero.type !== TYPE_ORDERSTATUS) return;
  await takeTurn(async () => {
    const shown = [record, ...(await readList(SHOWN))].slice(0, KEPT_PUSHES);
    await storageSet(SHOWN, JSON.stringify(shown));
    await registerLocalNotification(record);
  });
}

export const forgetShownNotifications = () => takeTurn(() => storage.removeItem(SHOWN));

/** A new order has its notification at once, and silently; the server's pushes then replace it. */
export function setOrderStatusPushNotification(order: OrderRecord) {
  const { id: orderId, verificationCode } = order;
  const code = order.statuses?.[0]?.code ?? 'submitted';
  const id = newId();
  const tavlero: PushPayload = {
    type: TYPE_ORDERSTATUS,
    pnId: id,
    popupTitle: orderTitle(verificationCode),
    message: textOf(`orderStatus_${code}`),
    orderStatus: { orderId, code, verificationCode },
  };
  return setLocalPN({ id, silent: true, sound: null, data: { tavlero } });
}
