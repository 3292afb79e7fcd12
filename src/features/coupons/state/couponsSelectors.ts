import type { CouponRecord } from '@/api/records';
import { fieldsOf } from '@/core/state/fieldsOf';
import type { RootState } from '@/core/state/RootState';
import { findCoupon } from '../rules/findCoupon';

const field = fieldsOf('couponsReducer');

export const selectCoupons = field('coupons');
export const selectCouponsPage = field('couponsPage');
export const selectCouponsPageCount = field('couponsMaxPage');
export const selectCouponsPageLoading = field('couponsPageLoading');
export const selectCouponsRefreshing = field('isRefreshCoupons');

export const selectIsConsuming = (state: RootState, id: string) =>
  state.couponsReducer.get('consuming').includes(id);
export const selectIsActivating = (state: RootState, id: string) =>
  state.couponsReducer.get('activating').includes(id);
export const selectCouponChanges = (state: RootState, id: string) => state.couponsReducer.get('changes')[id];

/** A scratch coupon that the guest has yet to open, whatever an older copy of it says: its name is the prize. */
export const selectIsCovered = (state: RootState, copy: CouponRecord) => {
  const coupon = findCoupon(selectCoupons(state), copy) ?? copy;
  return Boolean(selectCouponChanges(state, coupon.id)?.scratchable ?? coupon.scratchable);
};

/** Not when it is consumed, or on its way there. */
export const selectCanConsumeCoupon = (state: RootState, id: string) =>
  !selectIsConsuming(state, id) &&
  !selectCouponChanges(state, id)?.consumeTime &&
  !selectCoupons(state).find(coupon => coupon.id === id)?.consumeTime;
