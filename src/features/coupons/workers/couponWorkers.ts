/*
 * Carries out the requests of `newerCouponActions`. Each watcher waits for a START action, and its
 * `requestWorker` turns the payload and the current state into an API request. The helpers at the
 * top only build addresses, and the two list requests share one of them.
 */
import { getCouponVisibleTimeout } from '@/core/config/selectors';
import { apiRequest } from '@/core/requests/apiRequest';
import { path, inQuery } from '@/core/requests/path';
import type { ActionOf } from '@/core/state/Actions';
import type { RootState } from '@/core/state/RootState';
import { requestWorker } from '@/core/state/workers/requestWorker';
import { latest, type Watcher } from '@/core/state/workers/watch';
import { types } from '../state/newerCouponActions';

type Query = Record<string, unknown>;

const getCouponsParams = (state: RootState, params: Query) =>
  apiRequest(state, 'GET', path`/coupons${inQuery(params)}`);
/**
 * Consuming and activating are GET requests too, although they change the coupon on the server:
 * repeating one is not a mere read.
 */
const getConsumeParams = (state: RootState, id: string, query: Query) =>
  apiRequest(state, 'GET', path`/coupons/${id}/consume${inQuery(query)}`);
const getActivateParams = (state: RootState, id: string) =>
  apiRequest(state, 'GET', path`/coupons/${id}/activate`);

/**
 * Hands the payload of the START action on with the answer, so that a receiver can tell which
 * parameters it belongs to.
 */
const withPayload = {
  request: ({ payload }: ActionOf<(typeof types)['GET_COUPONS' | 'GET_COUPONS_PAGINATED']['START']>) => ({
    payload,
  }),
};

/**
 * For the paginated list the default `paginationId` stands before the caller's parameters, so a
 * caller who passes one overrides it. The visible timeout is read from the state at the time of
 * the request.
 */
export const couponWorkers: Watcher[] = [
  latest(
    types.GET_COUPONS.START,
    requestWorker(
      types.GET_COUPONS,
      (state, { payload }) => getCouponsParams(state, payload.params),
      withPayload,
    ),
  ),
  latest(
    types.GET_COUPONS_PAGINATED.START,
    requestWorker(
      types.GET_COUPONS_PAGINATED,
      (state, { payload }) => getCouponsParams(state, { paginationId: 'coupons', ...payload.params }),
      withPayload,
    ),
  ),
  latest(
    types.CONSUME_COUPON.START,
    requestWorker(types.CONSUME_COUPON, (state, { payload }) =>
      getConsumeParams(state, payload.couponId, { couponVisibleTimeout: getCouponVisibleTimeout(state) }),
    ),
  ),
  latest(
    types.ACTIVATE_COUPON.START,
    requestWorker(types.ACTIVATE_COUPON, (state, { payload }) => getActivateParams(state, payload.couponId)),
  ),
];
