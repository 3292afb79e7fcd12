import { texts } from '@/core/texts/texts';
import { atTodaysPrice } from '../rules/atTodaysPrice';
import { priceOf } from '../rules/priceOf';
import type { OrderData } from '../rules/submitOrderPayload';
import type { FixedOrder } from './fixOrder';
import { priceParts } from './priceParts';

/** The guest's choices besides the goods, each with its name on the cart page. */
const choices: [read: (order: OrderData) => unknown, name: () => string][] = [
  [order => order.restrictions.deliveryCategory, () => texts.toimitus],
  [order => order.pickupPoint, () => texts.nouto],
  [order => order.deliveryTimeId, () => texts.delivery],
  [order => order.creditCard?.id, () => texts.paymentCards],
];

/** Says in the words of the cart page what makes an order another one than before. */
export function changesBetween(before: FixedOrder, now: FixedOrder) {
  const [was, is] = [before.orderData, now.orderData];
  const isCodeLost = was.promoCode !== is.promoCode;
  // Changed goods are named by themselves, so both prices are made with today's.
  const { cartTotal, products, deliveryType, ...rest } = now.madeOf;
  const old = { ...before.madeOf, cartTotal, products, deliveryType };
  const parts = (Object.keys(rest) as (keyof typeof rest)[]).filter(
    part => priceOf({ ...old, [part]: rest[part] }).price !== priceOf(old).price,
  );

  const names = [
    ...is.productsInCart
      .filter(line => atTodaysPrice(line, was.productsInCart) !== line)
      .map(({ name }) => name),
    ...parts
      .filter(part => part !== 'promoCodeDiscount' || !isCodeLost)
      .map(part => priceParts[part].nameOf(now.madeOf)),
    ...choices.filter(([read]) => read(was) !== read(is)).map(([, name]) => name()),
  ];
  return [
    ...(isCodeLost ? [texts.promoCodeEndedText] : []),
    ...(names.length > 0 ? [`${texts.changedText}${[...new Set(names)].join(', ')}.`] : []),
  ];
}
