import type { OrderRecord, OrderStatusCode } from '../../src/api/records';
import { fi } from '../../texts/fi';
import type { Demo } from './Demo';
import type { Guest } from './guests';
import { sendNotice } from './notices';

const course: OrderStatusCode[] = [
  'submitted',
  'payed',
  'received',
  'accepted',
  'preparing',
  'prepared',
  'ready',
  'indelivery',
  'completed',
];
const finished: OrderStatusCode[] = ['completed', 'rejected', 'refunded'];

/** What a kitchen promises while an order is open. */
export const minutesLeft: Partial<Record<OrderStatusCode, number>> = {
  submitted: 15,
  payed: 15,
  received: 15,
  accepted: 12,
  preparing: 10,
  prepared: 3,
  ready: 0,
  indelivery: 2,
};

export const findOrder = (guest: Guest, id: string | null) =>
  [...guest.activeOrders, ...guest.orderHistory].find(order => order.id === id);

/** What comes after an order's newest status; nothing after its end. Only seat orders are carried anywhere. */
export function nextStatus({ statuses, delivery }: OrderRecord) {
  const left = course.filter(code => code !== 'indelivery' || delivery.type === 'seat');
  const now = left.indexOf(statuses[0]?.code ?? 'submitted');
  return now < 0 ? undefined : left[now + 1];
}

/** Gives an order a new status and tells the guest, with the same time: the app knows the status by it. */
export function moveOrder(
  demo: Demo,
  guest: Guest,
  order: OrderRecord,
  code: OrderStatusCode,
  etaMinutes = minutesLeft[code],
) {
  const timestamp = Math.max(Date.now(), (order.statuses[0]?.timestamp ?? 0) + 1);
  const status = { code, timestamp, ...(etaMinutes !== undefined && { etaMinutes }) };
  order.statuses.unshift(status);
  if (finished.includes(code) && guest.activeOrders.includes(order)) {
    guest.activeOrders = guest.activeOrders.filter(other => other !== order);
    guest.orderHistory.unshift(order);
  }
  const { id: orderId, verificationCode } = order;
  sendNotice(
    demo,
    guest,
    {
      type: 'orderstatus',
      popupTitle: `${fi.order} ${verificationCode}`,
      message: fi[`orderStatus_${code}`],
      orderStatus: { ...status, orderId, verificationCode },
    },
    { time: timestamp },
  );
}

/** Lets time pass in the kitchens. */
export function moveOrdersOn(demo: Demo) {
  const { orderPace } = demo;
  if (!orderPace) return;
  for (const guest of demo.guests) {
    for (const order of guest.activeOrders) {
      const next = nextStatus(order);
      const due = (order.statuses[0]?.timestamp ?? 0) + orderPace.seconds * 1000;
      if (next && order.creationTime >= orderPace.since && due <= Date.now())
        moveOrder(demo, guest, order, next);
    }
  }
}
