/*
 * Turns a submitted order into an order record, or refuses it. `placeOrder` looks up the card
 * payment, the event or venue, the products and any promo code, then compares what was paid with a
 * price worked out here. The refusals come before the steps that spend the guest's balance or list
 * the order. An order to be paid in another app waits among the pending orders with a function
 * that accepts it; others are accepted at once.
 */
import type { DataSourceRecord, OrderRecord, ProductRecord, PromoCodeRecord } from '../../src/api/records';
import { findDiscount, spendDiscount } from '../state/codes';
import { newId } from '../state/Demo';
import { cardOf, euroAccount, type Guest } from '../state/guests';
import { sendNotice } from '../state/notices';
import { centsOfLines, inCents, orderPrice } from '../state/orderPrice';
import { findOrder } from '../state/orders';
import { minutesLeft } from '../state/orders';
import { waitingViews } from '../state/pendingOrders';
import type { Transaction } from '../state/transactions';
import type { ApiRequest } from '../wire/endpoint';
import { Refusal } from '../wire/Refusal';
import {
  anything,
  listOf,
  nullable,
  number,
  object,
  oneOf,
  optional,
  text,
  wholeNumber,
} from '../wire/shape';

export const submittedOrder = object({
  trackingCode: number,
  creationTime: number,
  paymentMethod: object({ id: optional(nullable(text)), transactionId: optional(text) }),
  items: listOf(
    object({
      productId: text,
      productName: text,
      price: number,
      count: wholeNumber,
      selectedOptions: listOf(
        object({ optionName: text, optionValue: optional(text), optionValues: optional(listOf(text)) }),
      ),
      deliveryCategory: oneOf('SEAT', 'PICKUP', 'VIRTUAL'),
      productCategoryId: text,
    }),
  ),
  delivery: object({
    type: oneOf('seat', 'pickup', 'virtual'),
    price: number,
    pickupPoint: optional(nullable(text)),
    seat: object({ levelNames: listOf(text), levelValues: listOf(anything), name: text }),
  }),
  promoCode: nullable(text),
  deliveryTimeId: nullable(text),
  transactionId: optional(text),
  event: optional(object({ id: text })),
  venue: optional(object({ id: text })),
});

/**
 * Derived from the shape, so the check at run time and the type can't drift apart.
 */
export type OrderBody = NonNullable<(typeof submittedOrder)['holds']>;
type OrderRequest = ApiRequest<OrderBody>;

/** The fee is in euros, the rest in cents. `spend` uses up what else lowered the price. */
export type Pricing = (order: {
  guest: Guest;
  body: OrderBody;
  source: DataSourceRecord;
  /**
   * Products as the world has them, with the ordered count added; the app's prices aren't in here.
   */
  lines: (ProductRecord & { count: number })[];
  promo: PromoCodeRecord | null;
}) => { fee: number; toPay: number; fromBalance: number; spend?: () => void };

/**
 * The price of an ordinary order. It returns no `spend`, as the balance and the promo code are
 * used up by `placeOrder` itself.
 */
const asOnCartPage: Pricing = ({ guest, body, source, lines, promo }) => {
  // Delivery types other than "seat" take the pickup fee, and a fee that isn't set is 0.
  const fee = (body.delivery.type === 'seat' ? source.deliveryFee : source.pickupFee) ?? 0;
  const memberPercent = guest.profile.membership?.discountPercent ?? 0;
  return {
    fee,
    ...orderPrice({ lines, fee, memberPercent, promo, balance: euroAccount(guest)?.balance ?? 0 }),
  };
};

/** Takes an order that the guest has just paid at the card terminal, or is about to pay in another app. */
export function placeOrder(request: OrderRequest, price = asOnCartPage): OrderRecord {
  const { demo, guest, body, violation } = request;
  const transaction = body.transactionId === undefined ? null : findPayment(request);
  // Comes before the other checks: a repeated order must get its first answer, even if its promo
  // code or the stock has been used up since.
  if (transaction?.state === 'used') return findSameOrder(request, transaction);

  if (!guest.profile.emailVerifiedByUser) {
    violation('an order by a guest without a verified e-mail address');
    throw new Refusal(
      400,
      'Vahvista sähköpostiosoitteesi',
      'Tilaaminen onnistuu, kun olet vahvistanut osoitteesi.',
    );
  }
  // No refusal is thrown for a differing seat; the order goes on with the seat in its body.
  if (body.delivery.seat.levelValues.join(':') !== request.seat.join(':')) {
    violation(`the order's seat isn't the one of its header, "${request.seat.join(':')}"`);
  }

  const source = findSource(request);
  const lines = findLines(request, source.id);
  // Null means that no code was given, undefined that the code can't be used. Only undefined is
  // refused below.
  const promo = body.promoCode ? findDiscount(demo, guest, body.promoCode) : null;
  if (promo === undefined) {
    throw new Refusal(400, 'Alennuskoodi ei kelpaa', 'Koodi on jo käytetty tai se ei ole enää voimassa.');
  }

  const { fee, toPay, fromBalance, spend } = price({ guest, body, source, lines, promo });
  // Falsy when a card transaction came along, when nothing is left to pay, or when the method has
  // no waiting view.
  const waitingView =
    !transaction && toPay > 0 && waitingViews[cardOf(guest, body.paymentMethod.id)?.methodCode ?? ''];
  const paid = transaction?.amount ?? 0;
  // The sum must match exactly, in cents. Without a transaction `paid` is 0, so an order of 12.50
  // € is refused unless it has a waiting view, while one fully covered by the balance passes as 0
  // against 0.
  if (paid !== toPay && !waitingView) {
    violation(`paid ${paid} cents, but the price is ${(toPay / 100).toFixed(2)} €`);
    throw paymentRefused;
  }

  const now = Date.now();
  // The order of the fields matters: `newId` runs first, and the verification code and order
  // number read `demo.lastId` after it.
  const order: OrderRecord = {
    id: newId(demo, 'tilaus'),
    creationTime: now,
    verificationCode: newVerificationCode(demo.lastId),
    orderNumber: demo.lastId,
    originalTotalPrice: toPay / 100,
    deliveryPrice: fee,
    items: body.items,
    delivery: body.delivery as OrderRecord['delivery'],
    paymentMethod: { methodName: cardOf(guest, body.paymentMethod.id)?.methodName },
    [body.event ? 'event' : 'venue']: { id: source.id, name: source.name },
    statuses: [{ code: 'submitted', timestamp: now, etaMinutes: minutesLeft.submitted }],
  };
  // Kept apart so that it can run later. Until then a pending order has spent neither balance nor
  // promo code, so cancelling it only has to remove it from the pending ones.
  function accept() {
    spendBalance(request, fromBalance);
    if (promo) spendDiscount(guest, promo);
    spend?.();
    guest.activeOrders.unshift(order);
  }
  if (waitingView) {
    const deepLinkUrl = `${request.origin}/bank/${order.id}`;
    // The link is only on the waiting copy; `accept` lists the order without it.
    guest.pendingOrders.set(order.id, { order: { ...order, deepLinkUrl }, waitingView, accept });
  } else accept();
  // Done last, so a refused order leaves the payment authorised for another try. `becameId` is how
  // a repeated request finds its order.
  if (transaction) Object.assign(transaction, { state: 'used', becameId: order.id });
  return order;
}

function spendBalance({ demo, guest, clientToken }: OrderRequest, cents: number) {
  const account = euroAccount(guest);
  if (!account || cents <= 0) return;
  // Subtracted in cents to avoid rounding errors of fractions, and never below zero. A balance of
  // 20 € less 1250 cents is 2000 - 1250 = 750, stored as 7.5.
  account.balance = Math.max(inCents(account.balance) - cents, 0) / 100;
  account.runningNumber = (account.runningNumber ?? 0) + 1;
  // The guest's other devices would take the spent balance off their next order.
  const discountAccount = structuredClone(guest.profile.discountAccount ?? []);
  const sending = { exceptClient: clientToken, silentInForeground: true, silentInBackground: true };
  sendNotice(demo, guest, { type: 'discountaccount', discountAccount }, sending);
}

const paymentRefused = new Refusal(
  400,
  'Maksu ei onnistunut',
  'Tilausta ei lähetetty. Ole hyvä ja yritä uudelleen.',
);

/**
 * Finds the card payment that the order names and makes sure that it belongs to this guest and
 * this card. A used one is let through, because `placeOrder` has to recognise repeated orders.
 */
function findPayment({ demo, guest, body, violation }: OrderRequest): Transaction {
  // Returns the refusal instead of throwing it: with `throw` at the call, TypeScript knows that
  // the transaction is a payment from there on.
  const refuse = (reason: string) => {
    violation(`transaction ${body.transactionId} ${reason}`);
    return paymentRefused;
  };
  const transaction = demo.transactions.find(({ id }) => id === body.transactionId);
  if (transaction?.kind !== 'payment') throw refuse('is unknown');
  if (transaction.guestId !== guest.profile.id) throw refuse('is of another guest');
  if (transaction.paymentMethodId !== body.paymentMethod.id) throw refuse('was paid with another card');
  if (transaction.state !== 'authorised' && transaction.state !== 'used')
    throw refuse(`is ${transaction.state}`);
  return transaction;
}

/** The guest may have sent an order again because no answer came. It is still one order. */
function findSameOrder({ guest, body, violation }: OrderRequest, { id, becameId }: Transaction): OrderRecord {
  const order = findOrder(guest, becameId ?? '');
  // Compared as text, so the items must agree in every field and in their order.
  if (order && JSON.stringify(order.items) === JSON.stringify(body.items)) return order;
  violation(`transaction ${id} has already paid another order`);
  throw paymentRefused;
}

function findSource({ demo: { world }, body }: OrderRequest) {
  // If both are given, the event decides, as it does for the field of the order record.
  const source = body.event
    ? world.events.find(({ id }) => id === body.event?.id)
    : world.venues.find(({ id }) => id === body.venue?.id);
  if (!source) throw new Refusal(400, 'Tilausta ei voitu lähettää', 'Tapahtumaa tai paikkaa ei löytynyt.');
  return source;
}

/** The order's items at our own prices, whatever the app says that they are. */
function findLines({ demo: { world }, body, violation }: OrderRequest, sourceId: string) {
  const data = world.productData[sourceId];
  const shops = data?.features.flatMap(({ categories }) => categories) ?? [];
  // Restaurants and merchandise are listed whether published or not.
  const isListed = (published: boolean | undefined, type: string | undefined) =>
    published || type === 'core/restaurants' || type === 'core/merchandise';
  // Sold means in stock and offered by the very shop that the item names, within a listed feature.
  // A missing stock count is treated like zero.
  const isSold = ({ id, stockCount, published }: ProductRecord, shopId: string) =>
    !!stockCount &&
    data?.features.some(
      ({ feature, categories }) =>
        isListed(published, feature?.type) &&
        categories.some(shop => shop.id === shopId && shop.products.includes(id)),
    );
  const lines = body.items.map(({ productId, productName, productCategoryId, count }) => {
    const product = data?.products.find(({ id }) => id === productId);
    if (!product || !isSold(product, productCategoryId))
      throw new Refusal(400, 'Tuote ei ole enää myynnissä', `Poista ostoskorista ${productName}.`);
    return { ...product, count };
  });
  const sum = centsOfLines(lines);
  // The minimum is that of the first item's shop, and the sum of all lines is held against it. A
  // shop without one has 0.
  const minimum = shops.find(({ id }) => id === body.items[0]?.productCategoryId)?.minimumOrderSum ?? 0;
  if (sum < inCents(minimum)) {
    violation(`an order of ${(sum / 100).toFixed(2)} € where the minimum is ${minimum.toFixed(2)} €`);
    throw new Refusal(400, 'Tilaus on liian pieni', `Pienin tilaus on ${minimum.toFixed(2)} €.`);
  }
  return lines;
}

/** Short, and without letters and digits that look alike. Each number gives another one. */
function newVerificationCode(number: number) {
  const signs = 'ABCDEFHJKLMNPRTUVXY34789';
  // There are 24 signs, so 24 ** 4 = 331776 codes. 7919 shares no factor with 24, so codes repeat
  // only after that many numbers. The digits in base 24 are written lowest first: number 1 gives
  // 7919, digits 23, 17, 13 and 0, thus "9XRA".
  const place = (number * 7919) % signs.length ** 4;
  return [0, 1, 2, 3].map(power => signs[Math.floor(place / signs.length ** power) % signs.length]).join('');
}
