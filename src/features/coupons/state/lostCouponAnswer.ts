/*
 * Tells the middleware how to find out, after a failed consumption, whether the server carried it
 * out all the same: the coupon list is read again and searched for the coupon.
 */
import { lostAnswerMiddleware } from '@/core/requests/lostAnswer';
import { path } from '@/core/requests/path';
import { actionTypes } from '@/core/state/actionTypes';
import { itemsOf } from '@/core/state/outcomes/pagedList';
import { consumeCoupon, getAllCoupons, type CouponList } from './couponActions';

/** The coupon's two minutes run from the server's time, whether or not its answer arrived. */
export const lostCouponAnswer = lostAnswerMiddleware(actionTypes.CONSUME_COUPON_FAILURE, {
  path: path`/coupons`,
  // Shaped like the answer to a silent full refresh, so the reducer takes the list as usual.
  take: (serverResponse: CouponList) => ({
    ...getAllCoupons(true),
    type: actionTypes.GET_ALL_COUPONS_SUCCESS,
    serverResponse,
  }),
  successIn(coupons, { couponId }) {
    const coupon = itemsOf(coupons).find(({ id }) => id === couponId);
    // Without a consume time the coupon was not used, and the failure stands.
    if (!coupon?.consumeTime) return undefined;
    return {
      ...consumeCoupon(couponId),
      type: actionTypes.CONSUME_COUPON_SUCCESS,
      serverResponse: { couponId, consumeTime: coupon.consumeTime, coupon: { ...coupon, couponId } },
    };
  },
});
