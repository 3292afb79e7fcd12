import { inCents, inCentsUp, reachesMinimum } from '@/core/helpers/money';
import { priceOf, type CartPrice, type PriceInput } from './priceOf';
import type { PromoCodeDiscount } from '../state/CartFields';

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
const eur = (balance: number) => ({ discountAccount: [{ currencyCode: 'eur', balance }] });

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
    { price: 17 },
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
])('prices %s', (_, input, expected) => {
  expect(priceOf({ ...cart, ...input })).toMatchObject(expected);
});

it('compares the sum of the items with the minimum order', () => {
  expect([9.5, 10].map(sum => reachesMinimum(sum, 10))).toEqual([false, true]);
  expect(reachesMinimum(0.5, null)).toBe(true);
});

it('charges whole cents', () => {
  expect([19.99, 16.1, 1.005, 12.5].map(inCents)).toEqual([1999, 1610, 101, 1250]);
  expect([16.1, 16.101].map(inCentsUp)).toEqual([1610, 1611]);
});
