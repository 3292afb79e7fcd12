/** @jest-environment node */
import { orderPrice, type PriceParts } from './orderPrice';

/**
 * The bill behind each case is two items at 10 euros and a fee of 2, so 22 euros before discounts;
 * a case replaces whole fields of it.
 */
const parts = (own: Partial<PriceParts>): PriceParts => ({
  lines: [{ price: 10, count: 2, allowMembershipDiscounts: true }],
  fee: 2,
  memberPercent: 0,
  balance: 0,
  ...own,
});

// In the last case 0.125 % of 2000 cents is 2.5 cents, and the remaining 2197.5 round up to 2198.
// Where two rules meet, the item rule's 2 euros are overwritten by half of 22.
it.each<[string, Partial<PriceParts>, toPay: number, fromBalance: number]>([
  ['items and fee', {}, 22, 0],
  ['a share of everything', { promo: { code: 'A', totalDiscountPercent: 10 } }, 19.8, 0],
  ['then the discount account', { promo: { code: 'A', totalDiscountPercent: 10 }, balance: 5 }, 14.8, 5],
  ['an account that pays it all', { balance: 30 }, 0, 22],
  ['a discount above the items leaves the fee', { promo: { code: 'A', itemDiscountPrice: 25 } }, 2, 0],
  ['the last of two rules', { promo: { code: 'A', itemDiscountPrice: 25, totalDiscountPercent: 50 } }, 11, 0],
  [
    'item rules leave the membership out',
    { memberPercent: 10, promo: { code: 'A', itemDiscountPercent: 10 } },
    20,
    0,
  ],
  ['total rules count it in', { memberPercent: 10, promo: { code: 'A', totalDiscountPrice: 5 } }, 15, 0],
  ['half a cent goes up', { memberPercent: 0.125 }, 21.98, 0],
])('%s', (_, own, toPay, fromBalance) => {
  const cents = orderPrice(parts(own));
  expect([cents.toPay / 100, cents.fromBalance / 100]).toEqual([toPay, fromBalance]);
});
