import type { OrderRecord, OrderStatusCode, SeatValue } from '@/api/records';
import { texts } from '@/core/texts/texts';
import { DELIVERY_TYPES } from '@/features/dataSource/rules/deliveryTypes';
import { getSeatRoute } from '@/features/seats/rules/getSeatRoute';

type Code = OrderStatusCode | '' | null | undefined;

/** How far an order is; one that has ended is at no step. */
const steps: Partial<Record<OrderStatusCode, 1 | 2 | 3>> = {
  submitted: 1,
  payed: 1,
  received: 1,
  accepted: 1,
  preparing: 2,
  prepared: 2,
  ready: 3,
  indelivery: 3,
};
const stepOf = (code: Code) => (code ? steps[code] : undefined);

export const isStep1 = (code: Code) => stepOf(code) === 1;
export const isStep2 = (code: Code) => stepOf(code) === 2;
export const isStep3 = (code: Code) => stepOf(code) === 3;
export const isStatusReady = isStep3;
export const isShowStatus = (code: Code) => stepOf(code) !== undefined;
export const isStatusCompleted = (code: Code) =>
  code === 'completed' || code === 'rejected' || code === 'refunded';
/** From 0; -1 for what is not shown. */
export const priorityByStatus = (code: Code) => (stepOf(code) ?? 0) - 1;

/** The part of its way that an order has behind it. */
export const progressOf = (code: Code) => (stepOf(code) ?? 3) / 3;
export const canShowOrderQrCode = (code: Code) => code === 'ready' || isStatusCompleted(code);

export const currentCode = (order: OrderRecord | undefined) => order?.statuses[0]?.code;
/** The server writes it in lower case. */
export const deliveryTypeOf = (order: OrderRecord) => order.delivery?.type?.toUpperCase();
export const isPickup = (order: OrderRecord) => deliveryTypeOf(order) === DELIVERY_TYPES.PICKUP;
export const readyText = (order: OrderRecord) =>
  isPickup(order) ? texts.thirdMinStatusPickupDelivery : texts.thirdMinStatusSeatDelivery;

export const orderBecomesCompleted = (before: Code, now: Code) =>
  !isStatusCompleted(before) && isStatusCompleted(now);
export const orderBecomesReady = (before: Code, now: Code) => before !== 'ready' && now === 'ready';
export const orderBecomesInReady = (before: Code, now: Code) => before === 'ready' && now !== 'ready';

/** Nobody counts the minutes of an order that took over an hour. */
export const shouldStopCount = (elapsed: { years: number; days: number; hours: number; min: number }) =>
  elapsed.years > 0 || elapsed.days > 0 || elapsed.hours > 0 || elapsed.min > 60;

export function getDeliveryPlace(
  deliveryType: string | undefined,
  pickupPoint: string | null,
  seat: readonly (SeatValue | null)[],
) {
  const type = deliveryType?.toUpperCase();
  if (type === DELIVERY_TYPES.PICKUP) return pickupPoint;
  return type === DELIVERY_TYPES.SEAT ? getSeatRoute(seat) : null;
}

export function getDeliveryTitle(deliveryType: string | undefined, place: string | null) {
  const type = deliveryType?.toUpperCase();
  if (type === DELIVERY_TYPES.PICKUP) return place ? `${texts.nouto}: ${place}` : texts.nouto;
  if (type === DELIVERY_TYPES.SEAT) return texts.toimitustilaus;
  return type === DELIVERY_TYPES.VIRTUAL ? texts.virtualDeliveryType : null;
}

type Placed = Pick<OrderRecord, 'event' | 'venue'>;

/** The event or venue at which the order was made. */
export const getOrderPurchaseEntityName = ({ event, venue }: Placed) => event?.name || venue?.name || null;
/** The same for the middle of a line, where a missing name leaves no trace. */
export const getMarketName = (order: Placed) => getOrderPurchaseEntityName(order) ?? '';
