/*
 * Pins the price of a cart from two sides. A table of small carts changes one base cart and states
 * the amounts expected from `priceOf`. Then a seeded run builds random carts, prices each with
 * both `priceOf` and the demo server's `orderPrice`, and wants equal results to the cent, in rows
 * that add up. The last two tests cover the money helpers for the minimum order and for rounding,
 * on which those amounts rest.
 */
import { inCents, inCentsUp, reachesMinimum } from '@/core/helpers/money';
import { orderPrice } from '../../../../demo/state/orderPrice';
import { seededRandom } from '../../../../demo/world/random';
import type { PromoCodeDiscount } from '../state/CartFields';
import { priceOf, type CartPrice, type PriceInput } from './priceOf';

/**
 * Costs 22 as it stands: items for 20 and the seat fee of 2. Each table row is spread over it, so
 * a key named in a row replaces the whole value here, `products` and `fees` included.
 */
const cart: PriceInput = {
  cartTotal: 20,
  products: [{ price: 10, count: 2, allowMembershipDiscounts: true }],
  deliveryType: 'SEAT',
  fees: { deliveryFee: 2, pickupFee: 0.5 },
  membershipPercent: 0,
  promoCodeDiscount: null,
  discountAccount: [],
};
const promo = (rules: Partial<PromoCodeDiscount>) => ({ promoCodeDiscount: { code: 'X', ...rules } });
/**
 * In lower case on purpose, since the account is found by its currency code in any letter case.
 */
const eur = (balance: number) => ({ discountAccount: [{ currencyCode: 'eur', balance }] });
/**
 * One piece for pickup, so that a half cent arises in the membership row and the balance is still
 * taken afterwards. At 7.95 the member pays 90 %, 715.5 cents, rounded up to 716, which leaves a
 * discount of 79. With the fee of 50 that makes 766, and 266 after the balance of 500.
 */
const memberPicksUp = (price: number) => ({
  cartTotal: price,
  products: [{ price, count: 1, allowMembershipDiscounts: true }],
  deliveryType: 'PICKUP',
  membershipPercent: 10,
  ...eur(5),
});

// A code with two rules shows which one wins: 10 % of the total, 2.20 of 22, gives 19.80, and the
// 5 € off the items are ignored. An item rule drops the membership discount, 20 + 2 - 5 = 17,
// while a total rule keeps it, 20 + 2 - 2 - 5 = 15.
it.each<[string, Partial<PriceInput>, Partial<CartPrice>]>([
  ['delivery to the seat', {}, { price: 22, fee: 2 }],
  ['pickup, in any letter case', { deliveryType: 'pickup' }, { price: 20.5, fee: 0.5 }],
  ['a virtual product', { deliveryType: 'VIRTUAL' }, { price: 20.5 }],
  ['no fee known', { fees: {} }, { price: 20, fee: 0 }],
  ['no delivery type', { deliveryType: null }, { price: 20, fee: 0 }],

  ['a member', { membershipPercent: 10 }, { price: 20, membershipDiscount: 2 }],
  [
    'a member, on some products',
    {
      membershipPercent: 10,
      products: [
        { price: 5, count: 2, allowMembershipDiscounts: true },
        { price: 10, count: 1 },
      ],
    },
    { price: 21, membershipDiscount: 1 },
  ],

  ['5 € off the items', promo({ itemDiscountPrice: 5 }), { price: 17, promoDiscount: 5 }],
  ['more off than the items cost', promo({ itemDiscountPrice: 25 }), { price: 2, promoDiscount: 20 }],
  ['10 % off the items', promo({ itemDiscountPercent: 10 }), { price: 20, promoDiscount: 2 }],
  ['5 € off the total', promo({ totalDiscountPrice: 5 }), { price: 17, promoDiscount: 5 }],
  ['more off than the total', promo({ totalDiscountPrice: 30 }), { price: 0, promoDiscount: 22 }],
  ['10 % off the total', promo({ totalDiscountPercent: 10 }), { price: 19.8, promoDiscount: 2.2 }],
  ['two rules: the last', promo({ itemDiscountPrice: 5, totalDiscountPercent: 10 }), { price: 19.8 }],
  [
    'a member with an item rule',
    { membershipPercent: 10, ...promo({ itemDiscountPrice: 5 }) },
    { price: 17, membershipDiscount: 0 },
  ],
  [
    'a member with a total rule',
    { membershipPercent: 10, ...promo({ totalDiscountPrice: 5 }) },
    { price: 15 },
  ],
  [
    'a refused code',
    { promoCodeDiscount: { error: true, totalDiscountPrice: 5 } },
    { price: 22, promoDiscount: 0 },
  ],

  [
    'the discount account, after the promo code',
    { ...promo({ totalDiscountPercent: 10 }), ...eur(5) },
    { price: 14.8, accountDiscount: 5 },
  ],
  ['a balance above the price', { deliveryType: 'PICKUP', ...eur(30) }, { price: 0, accountDiscount: 20.5 }],
  [
    'a balance in another currency',
    { discountAccount: [{ currencyCode: 'NOK', balance: 5 }] },
    { price: 22 },
  ],
  [
    'parts of a cent',
    {
      cartTotal: 9.99,
      products: [{ price: 3.33, count: 3, allowMembershipDiscounts: true }],
      membershipPercent: 3,
    },
    { price: 11.69 },
  ],
  ['half a cent, up', memberPicksUp(7.95), { membershipDiscount: 0.79, price: 2.66 }],
  ['half a cent, in one row only', memberPicksUp(14.25), { membershipDiscount: 1.42, price: 8.33 }],
  [
    'half a cent of a code, up',
    { cartTotal: 8.7, ...promo({ itemDiscountPercent: 15 }) },
    { promoDiscount: 1.31, price: 9.39 },
  ],
])('prices %s', (_, input, expected) => {
  // Compares just the fields that a row names, so a row can leave out amounts that it isn't about.
  expect(priceOf({ ...cart, ...input })).toMatchObject(expected);
});

it('asks what the demo server demands, in rows that add up, for 100,000 carts', () => {
  // The fixed seed makes each run price the same carts, so a failure can be repeated.
  const random = seededRandom(2026);
  // Includes `most` itself: `upTo(4)` gives 0 to 4, hence one to five lines in a cart below.
  const upTo = (most: number) => Math.floor(random() * (most + 1));
  // Zero stands for a rule or balance that isn't there; `priceOf` passes over a rule of zero.
  const sometimes = (value: number) => (random() < 0.3 ? value : 0);
  // Round prices and percentages meet at half a cent most often.
  const amount = (euros: number) => (random() < 0.5 ? upTo(euros * 20) * 5 : upTo(euros * 100)) / 100;
  // Mostly steps of five from 0 to 100, otherwise two decimals, which stays within the four that
  // `priceOf` counts.
  const percent = () => (random() < 0.7 ? upTo(20) * 5 : upTo(10_000) / 100);

  const wrong = [];
  for (let made = 0; made < 100_000; made++) {
    const lines = Array.from({ length: 1 + upTo(4) }, () => ({
      price: amount(40),
      count: 1 + upTo(5),
      allowMembershipDiscounts: random() < 0.7,
    }));
    // Several rules may be set at once, so both sides must also agree on which of them counts.
    const code = {
      code: 'X',
      itemDiscountPrice: sometimes(amount(30)),
      itemDiscountPercent: sometimes(percent()),
      totalDiscountPrice: sometimes(amount(30)),
      totalDiscountPercent: sometimes(percent()),
    };
    const order = {
      lines,
      fee: amount(3),
      memberPercent: percent(),
      promo: code,
      balance: sometimes(amount(50)),
    };
    // The sum is left in binary fractions here, as plain addition gives it, and `priceOf` has to
    // bring it to whole cents.
    const rows = priceOf({
      cartTotal: lines.reduce((sum, { price, count }) => sum + price * count, 0),
      products: lines,
      deliveryType: 'SEAT',
      fees: { deliveryFee: order.fee },
      membershipPercent: order.memberPercent,
      promoCodeDiscount: code,
      ...eur(order.balance),
    });
    // Both are in cents, while the rows are in euros.
    const { toPay, fromBalance } = orderPrice(order);
    const discounts =
      inCents(rows.membershipDiscount) + inCents(rows.promoDiscount) + inCents(rows.accountDiscount);
    // Added up in cents, because adding the euro amounts could bring in fractions that no row has.
    const sumOfRows = inCents(rows.cartTotal) + inCents(rows.fee) - discounts;
    // Exact comparison works as both sides divide whole cents by 100, which gives the same number
    // for the same cents.
    if (rows.price !== toPay / 100 || rows.accountDiscount !== fromBalance / 100 || sumOfRows !== toPay)
      wrong.push({ order, rows, toPay });
  }
  // `toEqual` takes an undefined `first` for a missing one, so this passes with no wrong cart, and
  // otherwise prints how many there were and the first in full.
  expect({ count: wrong.length, first: wrong[0] }).toEqual({ count: 0 });
});

it('compares the sum of the items with the minimum order', () => {
  // A sum equal to the minimum is enough, and without a minimum any sum will do.
  expect([9.5, 10].map(sum => reachesMinimum(sum, 10))).toEqual([false, true]);
  expect(reachesMinimum(0.5, null)).toBe(true);
});

it('charges whole cents', () => {
  // Plain multiplication misses here: 1.005 * 100 falls just below 100.5 and would round to 100,
  // not 101.
  expect([19.99, 16.1, 1.005, 12.5].map(inCents)).toEqual([1999, 1610, 101, 1250]);
  // 16.1 * 100 comes out slightly above 1610, which a bare round-up would turn into 1611. A real
  // part of a cent, as in 16.101, must still go up.
  expect([16.1, 16.101].map(inCentsUp)).toEqual([1610, 1611]);
});
