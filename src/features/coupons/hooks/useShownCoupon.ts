import { useState } from 'react';
import type { CouponRecord } from '@/api/records';
import { useAppSelector } from '@/core/state/hooks';
import { findCoupon } from '../rules/findCoupon';
import { selectCouponChanges, selectCoupons } from '../state/couponsSelectors';

/** The coupon that a page was opened with, as it is now. One that the list lacks or loses stays as it was last. */
export function useShownCoupon(opened: CouponRecord): CouponRecord {
  const [lastSeen, setLastSeen] = useState(opened);
  const listed = useAppSelector(state => findCoupon(selectCoupons(state), lastSeen));
  if (listed && listed !== lastSeen) setLastSeen(listed);
  const coupon = listed ?? lastSeen;
  return { ...coupon, ...useAppSelector(state => selectCouponChanges(state, coupon.id)) };
}
