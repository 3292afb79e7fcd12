import { useMemo } from 'react';
import type { CouponRecord } from '@/api/records';
import type { Navigator } from '@/core/navigation/Navigator';
import { useAppStore } from '@/core/state/hooks';
import { couponRoute } from '../navigation/couponRoute';
import { activateCoupon } from '../state/couponsActions';
import { selectIsActivating } from '../state/couponsSelectors';

/** What a press on a coupon's row does, in whichever list it stands. */
export function useCouponPresses(navigator: Navigator) {
  const { getState, dispatch } = useAppStore();
  return useMemo(
    () => ({
      open: (coupon: CouponRecord) => navigator.push(couponRoute(getState(), coupon)),
      activate: (id: string) => selectIsActivating(getState(), id) || dispatch(activateCoupon(id)),
    }),
    [navigator, getState, dispatch],
  );
}
