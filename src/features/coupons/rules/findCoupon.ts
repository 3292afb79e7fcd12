import type { CouponRecord } from '@/api/records';

/** The list's record of a coupon. Two coupons without a `couponId` are not the same one. */
export const findCoupon = (coupons: CouponRecord[], { id, couponId }: CouponRecord) =>
  coupons.find(other => other.id === id) ??
  (couponId ? coupons.find(other => other.couponId === couponId) : undefined);
