/*
 * Reads the coupons slice for the components. The first group hands out single fields, while the
 * others answer for one coupon by its id, combining the running requests, the recorded changes and
 * the list.
 */
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import type { RootState } from '@/core/state/RootState';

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
/**
 * Undefined for a coupon that nothing has been done to since the last list that held it.
 */
export const selectCouponChanges = (state: RootState, id: string) => state.couponsReducer.get('changes')[id];

/** Not when it is consumed, or on its way there. */
export const selectCanConsumeCoupon = (state: RootState, id: string) =>
  !selectIsConsuming(state, id) &&
  !selectCouponChanges(state, id)?.consumeTime &&
  !selectCoupons(state).find(coupon => coupon.id === id)?.consumeTime;
