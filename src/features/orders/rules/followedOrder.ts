import type { OrderRecord } from '@/api/records';
import { currentCode, isPickup, isShowStatus, priorityByStatus } from './orderStatus';

const phaseOf = (order: OrderRecord) => priorityByStatus(currentCode(order));

/** The order that the bar follows: the most advanced one, and of equals one that the guest has to fetch. */
export function followedOrder(orders: OrderRecord[]) {
  let followed: OrderRecord | undefined;
  for (const order of orders) {
    if (!isShowStatus(currentCode(order))) continue;
    const lead = followed ? phaseOf(order) - phaseOf(followed) : 1;
    if (lead > 0 || (lead === 0 && isPickup(order))) followed = order;
  }
  return followed;
}
