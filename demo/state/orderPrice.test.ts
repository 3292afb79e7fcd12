/** @jest-environment node */
import { isPrice, orderPrice, type PriceParts } from './orderPrice';

const parts = (own: Partial<PriceParts>): PriceParts => ({
  items: 20,
  fee: 2,
  memberDiscount: 0,
  balance: 0,
  ...own,
});

it.each<[string, Partial<PriceParts>, toPay: number, fromBalance: number]>([
  ['items and fee', {}, 22, 0],
  ['a share of everything', { promo: { code: 'A', totalDiscountPercent: 10 } }, 19.8, 0],
  ['then the discount account', { promo: { code: 'A', totalDiscountPercent: 10 }, balance: 5 }, 14.8, 5],
  ['an account that pays it all', { balance: 30 }, 0, 22],
  ['a discount above the items leaves the fee', { promo: { code: 'A', itemDiscountPrice: 25 } }, 2, 0],
  ['the last of two rules', { promo: { code: 'A', itemDiscountPrice: 25, totalDiscountPercent: 50 } }, 11, 0],
  [
    'item rules leave the membership out',
    { memberDiscount: 2, promo: { code: 'A', itemDiscountPercent: 10 } },
    20,
    0,
  ],
  ['total rules count it in', { memberDiscount: 2, promo: { code: 'A', totalDiscountPrice: 5 } }, 15, 0],
])('%s', (_, own, toPay, fromBalance) => {
  const price = orderPrice(parts(own));
  expect(price.toPay).toBeCloseTo(toPay, 6);
  expect(price.fromBalance).toBeCloseTo(fromBalance, 6);
});

it('takes a part of a cent rounded either way, but no other cent', () => {
  expect([1461, 1462, 1463, 1464].filter(cents => isPrice(cents, 14.625))).toEqual([1462, 1463]);
  expect([1979, 1980, 1981].filter(cents => isPrice(cents, 22 * 0.9))).toEqual([1980]);
});
