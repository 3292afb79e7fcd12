import type { PriceInput } from '../rules/priceOf';
import { submitOrderPayload } from '../rules/submitOrderPayload';
import type { CartLine } from '../state/CartFields';
import type { FixedOrder } from './fixOrder';
import { planOrder, type NextStep } from './planOrder';
import type { CardCharge } from './UnsettledOrders';

/** A cart with one line, for so many euros. */
function cart(id: string, price: number): FixedOrder {
  return {
    orderData: {
      creditCard: { id: 'card' },
      productsInCart: [{ id, name: id, price, count: 1 } as CartLine],
      seatLevels: [],
      seatRoute: [],
      pickupPoint: null,
      promoCode: null,
      deliveryTimeId: null,
      productsSourceEntityPayload: { event: { id: 'match' } },
      restrictions: { deliveryCategory: 'PICKUP', shopId: 'counter' },
    },
    card: { id: 'card' },
    sourceId: 'match',
    cartTotal: price,
    minOrderSum: null,
    price,
    madeOf: {} as PriceInput,
    timesOnOffer: [],
  };
}

const paid: CardCharge = {
  transactionId: 'payment',
  shopId: 'counter',
  cents: 1000,
  cardId: 'card',
  refusals: 0,
};

/** What became of an earlier order of the plates, which cost 10 € unless it was free. */
const earlier: Record<string, { order?: 'unknown' | 'missing'; charge?: CardCharge }> = {
  'nothing before': {},
  'the server says nothing': { order: 'unknown', charge: paid },
  'nothing of a free order': { order: 'unknown' },
  "the server hasn't got it": { order: 'missing', charge: paid },
  'nor a free order': { order: 'missing' },
  'refused once': { charge: { ...paid, refusals: 1 } },
  'refused twice': { charge: { ...paid, refusals: 2 } },
  'the terminal says nothing': { charge: { ...paid, unconfirmed: true } },
};

function planAfter(name: string, order: FixedOrder) {
  const { order: answer, charge } = earlier[name]!;
  const first = submitOrderPayload({
    ...cart('plates', 10).orderData,
    trackingCode: 1,
    transactionId: charge?.transactionId,
  });
  const unsettled = { inDoubt: answer ? [first] : [], charges: charge ? [charge] : [] };
  const plan = planOrder(order, unsettled, answer === 'unknown' ? [first] : []);
  return {
    ...plan,
    isSameOrder: plan.trackingCode === first.trackingCode,
    orderStays: !!answer && !plan.givenUp.inDoubt.includes(first),
    paymentStays: !!charge && plan.charge !== charge && !plan.givenUp.charges.includes(charge),
  };
}

// prettier-ignore
it.each<[string, ...NextStep[]]>([
  //                            the plates again                other food
  // this cart costs:           10 €        12 €        0 €     10 €        12 €        0 €
  ['nothing before',            'pay',      'pay',      'send', 'pay',      'pay',      'send'],
  ['the server says nothing',   'send',     'wait',     'wait', 'wait',     'payAgain', 'send'],
  ['nothing of a free order',   'wait',     'wait',     'wait', 'pay',      'pay',      'send'],
  ["the server hasn't got it",  'send',     'payAgain', 'send', 'send',     'payAgain', 'send'],
  ['nor a free order',          'pay',      'pay',      'send', 'pay',      'pay',      'send'],
  ['refused once',              'send',     'payAgain', 'send', 'send',     'payAgain', 'send'],
  ['refused twice',             'payAgain', 'payAgain', 'send', 'payAgain', 'payAgain', 'send'],
  ['the terminal says nothing', 'payAgain', 'payAgain', 'send', 'payAgain', 'payAgain', 'send'],
])('knows the next step: %s', (name, ...steps) => {
  const carts = ['plates', 'food'].flatMap(id => [10, 12, 0].map(price => cart(id, price)));
  expect(carts.map(order => planAfter(name, order).step)).toEqual(steps);
});

it.each([
  ['the server says nothing', 'plates', 10, { charge: paid, isSameOrder: true, mayHaveArrived: true }],
  ['the server says nothing', 'food', 12, { isSameOrder: false, orderStays: true, paymentStays: false }],
  ["the server hasn't got it", 'plates', 10, { charge: paid, isSameOrder: true, mayHaveArrived: false }],
  ["the server hasn't got it", 'plates', 0, { charge: undefined, isSameOrder: true, paymentStays: true }],
  // Should the plates arrive yet, their payment is gone.
  ["the server hasn't got it", 'food', 10, { charge: paid, isSameOrder: false, orderStays: true }],
  ["the server hasn't got it", 'food', 12, { orderStays: false, paymentStays: false }],
  ['refused once', 'plates', 10, { isSameOrder: false }],
  ['refused twice', 'food', 0, { paymentStays: true }],
])('knows what goes with it, and what stays: %s, %s for %d €', (name, id, price, expected) => {
  expect(planAfter(name, cart(id, price))).toMatchObject(expected);
});

it('waits while an unanswered order may have used the promo code', () => {
  const order = cart('food', 12);
  const lost = submitOrderPayload({ ...cart('plates', 10).orderData, promoCode: 'VIITONEN' });
  const stepWith = (promoCode: string | null) =>
    planOrder({ ...order, orderData: { ...order.orderData, promoCode } }, { inDoubt: [lost], charges: [] }, [
      lost,
    ]).step;
  expect(['VIITONEN', 'PROSENTTI10', null].map(stepWith)).toEqual(['wait', 'pay', 'pay']);
});
