/*
 * Action creators for coupon requests that `couponWorkers` carries out, in contrast to
 * `couponActions`, whose actions hold their own address. Here an action has just a payload, and
 * the worker builds the request from it. Callbacks travel in `meta`, apart from the payload.
 */
import type { CouponRecord } from '@/api/records';
import type { Made, Worked } from '@/core/state/Actions';
import { typesOf } from '@/core/state/createType';
import { metaOf, type Callbacks } from '@/core/state/workers/callbacks';
import type { CouponList } from './couponActions';

/*
 * Requests whose replies no slice keeps: their callers pass callbacks. The pages use `couponActions`.
 */

export const types = typesOf('coupon', {
  plain: ['SET_COUPON'],
  requests: ['GET_COUPONS', 'GET_COUPONS_PAGINATED', 'CONSUME_COUPON', 'ACTIVATE_COUPON'],
});

type Params = Record<string, unknown>;

export const getCoupons = (params: Params = {}, callbacks: Callbacks = {}) => ({
  type: types.GET_COUPONS.START,
  payload: { params },
  meta: metaOf(callbacks),
});
export const getCouponsPaginated = (params: Params = {}, callbacks: Callbacks = {}) => ({
  type: types.GET_COUPONS_PAGINATED.START,
  payload: { params },
  meta: metaOf(callbacks),
});
/**
 * Shares its name with the creator in `couponActions` but has another action type, so the coupons
 * reducer doesn't react to it. Mind which of the two modules is imported.
 */
export const consumeCoupon = (couponId: string) => ({
  type: types.CONSUME_COUPON.START,
  payload: { couponId },
});
export const activateCoupon = (couponId: string) => ({
  type: types.ACTIVATE_COUPON.START,
  payload: { couponId },
});
export const setCoupon = (coupon: CouponRecord) => ({ type: types.SET_COUPON, payload: { coupon } });

/**
 * The answers to both list requests also carry the payload that was asked with; `withPayload` in
 * `couponWorkers` supplies it.
 */
type WithParams = { request: { payload: { params: Params } } };

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<typeof setCoupon>,
      Worked<typeof getCoupons, CouponList, WithParams>,
      Worked<typeof getCouponsPaginated, CouponList, WithParams>,
      Worked<typeof consumeCoupon, CouponRecord>,
      Worked<typeof activateCoupon, CouponRecord> {}
}
