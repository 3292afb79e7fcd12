import type { SubmitOrderPayload } from '@/api/records';
import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { deviceRecords } from '@/core/helpers/storage/deviceRecords';
import { logError } from '@/platform/logError';
import type { CardCharge, UnsettledOrders } from './UnsettledOrders';

type Kept = SubmitOrderPayload | CardCharge;

/** How devices kept them at first, before they were sealed. */
type OldestRecord = { orders: { payload: SubmitOrderPayload; inDoubt: boolean; charge?: CardCharge }[] };

const records = deviceRecords<Kept, UnsettledOrders | OldestRecord>(asyncStorage.UNSETTLED_ORDERS, older =>
  'orders' in older
    ? older.orders.flatMap(({ payload, inDoubt, charge }) => [
        ...(inDoubt ? [payload] : []),
        ...(charge ? [charge] : []),
      ])
    : all(older),
);

const all = ({ inDoubt, charges }: UnsettledOrders): Kept[] => [...inDoubt, ...charges];
const isCharge = (record: Kept): record is CardCharge => 'cents' in record;

/** What the device keeps for this guest by now. Gives nothing where there may be records that can't be read just now. */
export async function readUnsettledOrders(userId: string, known: UnsettledOrders) {
  try {
    const kept = await records.read(userId, all(known));
    return {
      inDoubt: kept.filter((record): record is SubmitOrderPayload => !isCharge(record)),
      charges: kept.filter(isCharge),
    };
  } catch (error) {
    logError('Unsettled orders', error);
    return undefined;
  }
}

export async function keepUnsettledOrders(userId: string, before: UnsettledOrders, after: UnsettledOrders) {
  await records.change(userId, all(before), all(after)).catch(error => logError('Unsettled orders', error));
}
