/*
 * Gives comparators for `sort`, negative when the first argument goes ahead and 0 when neither
 * does.
 */
import type { CouponRecord } from '@/api/records';

export function compareTextsIgnoringCase(one: unknown, other: unknown) {
  const [a, b] = [String(one).toLowerCase(), String(other).toLowerCase()];
  // "b" against "a" gives 1 - 0 = 1, so "b" goes after.
  return Number(a > b) - Number(a < b);
}

/** By category, those without one last; then by name. */
export function compareDiscountCoupons(one: CouponRecord, other: CouponRecord) {
  const [a, b] = [one.sortingCategory || '', other.sortingCategory || ''];
  if (a === b) return compareTextsIgnoringCase(one.name ?? '', other.name ?? '');
  // The categories differ here, so at most one is empty.
  if (a && b) return compareTextsIgnoringCase(a, b);
  return a ? -1 : 1;
}
