import type { CouponRecord } from '@/api/records';

/** A coupon that names no merchants is good at all of them. */
export const byMerchantId =
  (merchantId: string | null) =>
  ({ acceptableMerchantIds: ids }: CouponRecord) =>
    !Array.isArray(ids) || ids.length === 0 || ids.some(id => id === merchantId);
