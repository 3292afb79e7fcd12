/*
 * Provides what a coupon's row needs to open and to activate it. Both functions read the store
 * when pressed, not when rendered, and `useMemo` keeps them the same between renders, so that the
 * memoized `CouponListRow` can skip its own.
 */
import { useMemo } from 'react';
import type { CouponRecord } from '@/api/records';
import { isOnTop } from '@/core/navigation/isOnTop';
import { useScreen } from '@/core/navigation/Navigator';
import { useAppStore } from '@/core/state/hooks';
import { couponRoute } from '../navigation/couponRoute';
import { activateCoupon } from '../state/couponActions';
import { selectIsActivating } from '../state/couponsSelectors';

/** What a press on a coupon's row does, in whichever list it stands. */
export function useCouponPresses() {
  const { navigator, route } = useScreen();
  const { getState, dispatch } = useAppStore();
  return useMemo(
    () => ({
      // A quick second press does nothing, as the page pushed by the first is on top by then.
      open: (coupon: CouponRecord) =>
        isOnTop({ navigator, route }) && navigator.push(couponRoute(getState(), coupon)),
      // Sends nothing while an activation of the same coupon is under way.
      activate: (id: string) => selectIsActivating(getState(), id) || dispatch(activateCoupon(id)),
    }),
    [navigator, route, getState, dispatch],
  );
}
