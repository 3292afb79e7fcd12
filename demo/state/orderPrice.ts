import type { PromoCodeRecord } from '../../src/api/records';

/** Amounts in euros, as the records have them. */
export type PriceParts = {
  lines: { price: number; count: number; allowMembershipDiscounts?: boolean }[];
  fee: number;
  memberPercent: number;
  promo?: PromoCodeRecord | null;
  /** What the guest has on the discount account. */
  balance: number;
};

export const inCents = (euros: number) => Math.round(euros * 100);

export const centsOfLines = (lines: PriceParts['lines']) =>
  lines.reduce((sum, { price, count }) => sum + inCents(price) * count, 0);

/** Percentages give parts of a cent, which are counted in millionths. */
const CENT = 1_000_000;
const share = (cents: number, percent: number) => cents * Math.round((percent * CENT) / 100);
const halvesUp = (parts: number) => Math.round(parts / CENT);
const less = (cents: number, discount: number) => Math.max(cents - discount, 0);

/**
 * The cents that a guest pays, and those that the discount account pays. Of a promo code's rules the last one
 * counts. This shares no code with the app's sums, so that each is a check on the other.
 */
export function orderPrice({ lines, memberPercent, promo, ...euros }: PriceParts) {
  const items = centsOfLines(lines);
  const fee = inCents(euros.fee);
  const balance = inCents(euros.balance);
  const forMembers = centsOfLines(lines.filter(line => line.allowMembershipDiscounts));
  const full = halvesUp((items + fee) * CENT - share(forMembers, memberPercent));

  let price = full;
  if (promo?.itemDiscountPrice) price = less(items, inCents(promo.itemDiscountPrice)) + fee;
  if (promo?.itemDiscountPercent)
    price = less(items, halvesUp(share(items, promo.itemDiscountPercent))) + fee;
  if (promo?.totalDiscountPrice) price = less(full, inCents(promo.totalDiscountPrice));
  if (promo?.totalDiscountPercent) price = less(full, halvesUp(share(full, promo.totalDiscountPercent)));
  return { toPay: less(price, balance), fromBalance: Math.min(price, balance) };
}
