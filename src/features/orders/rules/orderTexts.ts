import type { OrderItem, OrderRecord, SelectedOption } from '@/api/records';
import { formatDate, formatTime } from '@/core/helpers/helpers';
import { joined } from '@/core/helpers/joined';
import { priceText } from '@/core/helpers/money';
import { textOf, texts } from '@/core/texts/texts';
import { DELIVERY_TYPES } from '@/features/dataSource/rules/deliveryTypes';
import { getSeatRoute } from '@/features/seats/rules/getSeatRoute';
import {
  currentCode,
  deliveryTypeOf,
  getDeliveryPlace,
  getDeliveryTitle,
  getMarketName,
  getOrderPurchaseEntityName,
} from './orderStatus';

const amountText = (amount: number | null | undefined) =>
  typeof amount === 'number' ? priceText(amount) : '';
export const totalText = (order: OrderRecord) => amountText(order.originalTotalPrice);
export const timeText = (time: number) => `${formatDate(time)} ${formatTime(time)}`;
export const statusText = (code: string | undefined) => textOf(`orderStatus_${code}`) ?? '';

export const statusDescription = (order: OrderRecord) =>
  textOf(`orderStatusDescription_${deliveryTypeOf(order)}_${currentCode(order)}`) ?? '';

export const isSeatOrder = (order: OrderRecord) => deliveryTypeOf(order) === DELIVERY_TYPES.SEAT;
export const seatText = ({ delivery }: OrderRecord) => getSeatRoute(delivery?.seat?.levelValues ?? []);

export function ageText(creationTime: number, now: number) {
  const minutes = (now - creationTime) / 60_000;
  if (minutes <= 1) return texts.aMomentAgo;
  if (minutes > 60) return timeText(creationTime);
  return `${texts.minutesAgoStart}${Math.round(minutes)} ${texts.minutesAgo}`.trim();
}

export function etaText({ statuses }: OrderRecord) {
  const minutes = statuses[0]?.etaMinutes;
  return `~${minutes ?? ''} ${minutes === 1 ? texts.minute : texts.minutes}`;
}

/** "Counter 1 (Home – Away)". */
export function destinationText(order: OrderRecord) {
  const name = getOrderPurchaseEntityName(order);
  return joined(' ', isSeatOrder(order) ? seatText(order) : order.delivery?.pickupPoint, name && `(${name})`);
}

export const historyLines = (order: OrderRecord) => [
  `${texts.orderTotal}:${totalText(order)}`,
  `${texts.orderCreationTime}:${formatDate(order.creationTime)} ${texts.atTime} ${formatTime(order.creationTime)}`,
  `${texts.event}:${getMarketName(order)}`,
];

export function summaryLines(order: OrderRecord) {
  const { delivery, paymentMethod } = order;
  const place = getDeliveryPlace(
    delivery?.type,
    delivery?.pickupPoint ?? null,
    delivery?.seat?.levelValues ?? [],
  );
  return [
    getDeliveryTitle(delivery?.type, place),
    place && `${texts.event}: ${joined(', ', place, getOrderPurchaseEntityName(order))}`,
    `${texts.orderCreationTime}: ${timeText(order.creationTime)}`,
    `${texts.deliveryPrice}: ${amountText(order.deliveryPrice)}`,
    `${texts.orderTotal}: ${totalText(order)} ${texts.orderTotalVat}`,
    `${texts.orderNumber}: ${order.orderNumber ?? ''}`,
    paymentMethod?.methodName && `${texts.creditCard} ${paymentMethod.methodName}`,
  ].filter((line): line is string => Boolean(line));
}

/** What the guest says or shows at the counter. */
export const codeText = ({ verificationCode }: Pick<OrderRecord, 'verificationCode'>) =>
  String(verificationCode ?? '').toUpperCase();

function productLine({ count, productName, price }: OrderItem, option?: SelectedOption) {
  const chosen = option?.optionValue || option?.optionValues?.join(',');
  return `${count ? `${count} x` : ''}${productName ?? ''}${chosen ? ` (${chosen}) ` : ''} ${amountText(price)}`;
}

/** An item has a line for each of its selected options. */
export const productLines = ({ items }: OrderRecord) =>
  (items ?? []).flatMap(item =>
    item.selectedOptions?.length
      ? item.selectedOptions.map(option => productLine(item, option))
      : productLine(item),
  );

/** "05.03.2020 09:05". */
export function paddedTimeText(time: number) {
  const date = formatDate(time).replace(/\b\d\b/g, '0$&');
  return `${date} ${formatTime(time).replace('.', ':')}`;
}
