import type { SubmitOrderPayload } from '@/api/records';
import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { logError } from '@/platform/logError';
import { storage } from '@/platform/storage/storage';
import { nothingUnsettled, type CardCharge, type UnsettledOrders } from './UnsettledOrders';

/** How devices kept them before they were sealed. */
type OlderRecord = { orders: { payload: SubmitOrderPayload; inDoubt: boolean; charge?: CardCharge }[] };

const fromOlder = ({ orders }: OlderRecord): UnsettledOrders => ({
  inDoubt: orders.filter(({ inDoubt }) => inDoubt).map(({ payload }) => payload),
  charges: orders.flatMap(({ charge }) => charge ?? []),
});

function parse(text: string, userId: string) {
  const kept: { userId: string } & (UnsettledOrders | OlderRecord) = JSON.parse(text);
  if (kept.userId !== userId) return nothingUnsettled;
  return 'orders' in kept ? fromOlder(kept) : { inDoubt: kept.inDoubt, charges: kept.charges };
}

/** What the device keeps for this guest. Gives nothing where there may be a record that can't be read just now. */
export async function readUnsettledOrders(userId: string): Promise<UnsettledOrders | undefined> {
  try {
    const text = await storage.getItem(asyncStorage.UNSETTLED_ORDERS);
    return text === null ? nothingUnsettled : parse(text, userId);
  } catch (error) {
    logError('Unsettled orders', error);
    return error instanceof SyntaxError ? nothingUnsettled : undefined;
  }
}
