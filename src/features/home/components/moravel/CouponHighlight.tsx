import type { ComponentProps } from 'react';
import { CouponListRow } from '@/features/coupons/components/list/CouponListRow';
import { useShownCoupon } from '@/features/coupons/hooks/useShownCoupon';

/** A coupon's row that follows what the guest does to it: scratched open, released or used. */
export function CouponHighlight({ coupon, ...row }: ComponentProps<typeof CouponListRow>) {
  return <CouponListRow {...row} horizontal coupon={useShownCoupon(coupon)} />;
}
