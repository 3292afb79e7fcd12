import type { PromoCodeRecord } from '../../src/api/records';

export type PriceParts = {
  /** Price times count of all items. */
  items: number;
  fee: number;
  memberDiscount: number;
  promo?: PromoCodeRecord | null;
  /** What the guest has on the discount account. */
  balance: number;
};

const notBelowZero = (sum: number) => Math.max(sum, 0);

/** What a guest pays, and what the discount account pays. Of a promo code's rules the last one counts. */
export function orderPrice({ items, fee, memberDiscount, promo, balance }: PriceParts) {
  const full = items + fee - memberDiscount;
  let price = full;
  if (promo?.itemDiscountPrice) price = notBelowZero(items - promo.itemDiscountPrice) + fee;
  if (promo?.itemDiscountPercent)
    price = notBelowZero(items - (items * promo.itemDiscountPercent) / 100) + fee;
  if (promo?.totalDiscountPrice) price = notBelowZero(full - promo.totalDiscountPrice);
  if (promo?.totalDiscountPercent) price = notBelowZero(full - (full * promo.totalDiscountPercent) / 100);
  return { toPay: notBelowZero(price - balance), fromBalance: Math.min(price, balance) };
}

/** Whether an amount in cents is this price. A part of a cent may have been rounded either way. */
export function isPrice(cents: number, price: number) {
  const exact = Math.round(price * 100_000) / 1000;
  return Math.abs(cents - exact) < 1;
}
