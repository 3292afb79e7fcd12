import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { storageGet } from '@/core/helpers/storage/storageGet';
import { storageSet } from '@/core/helpers/storage/storageSet';

/**
 * Every status of an order takes the id of its first, and so its place, whichever layer shows it: on iOS they take turns
 * as the app goes to the front and back. Runs within `takeTurn`.
 */
export async function orderNotificationId(orderId: string, ownId: string) {
  const key = asyncStorage.ONGOING_NOTIFICATIONS;
  const stored = (await storageGet(key).catch(() => null)) as { orderstatus?: Record<string, string> } | null;
  const known = stored?.orderstatus?.[orderId];
  if (known) return String(known);
  const orderstatus = { ...stored?.orderstatus, [orderId]: ownId };
  await storageSet(key, JSON.stringify({ ...stored, orderstatus }));
  return ownId;
}
