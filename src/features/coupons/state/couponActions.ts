import type { CouponRecord, PagedListResponse } from '@/api/records';
import { config } from '@/core/config/config';
import { path, serverUrl, type Path } from '@/core/requests/path';
import type { Made, Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';

export type CouponList = PagedListResponse<CouponRecord> | CouponRecord[];

const get = <Type extends string>(type: Type, address: Path) => ({
  type,
  url: serverUrl(path`/coupons${address}`),
  isRSAA: true,
});

/** The start data's list: a page of it, or all. */
export const setCoupons = (coupons?: CouponList | null) => ({
  type: actionTypes.SET_COUPONS,
  coupons,
});
/** The whole list; silent when nobody waits for it. */
export const getAllCoupons = (silent = false) => ({ ...get(actionTypes.GET_ALL_COUPONS, path``), silent });
/** Pages count from 0. The server knows them as those of "events". */
export const loadCouponsPage = (page: number) => ({
  ...get(actionTypes.LOAD_COUPONS_PAGE, path`?paginationId=events&page=${page}`),
  page,
  analytics: true,
});

/** The release time of the coupon has come, or the guest has scratched it open. */
export const activateCoupon = (couponId: string) => ({
  ...get(actionTypes.ACTIVATE_COUPON, path`/${couponId}/activate`),
  couponId,
});
export const consumeCoupon = (couponId: string) => ({
  ...get(
    actionTypes.CONSUME_COUPON,
    path`/${couponId}/consume?couponVisibleTimeout=${config.couponVisibleTimeout}`,
  ),
  couponId,
});
/** The time in which the staff can see a consumed coupon is over. */
export const updateConsumedCoupon = (couponId: string) => ({
  type: actionTypes.UPDATE_CONSUMED_COUPON,
  couponId,
});

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<typeof setCoupons | typeof updateConsumedCoupon>,
      Requested<typeof getAllCoupons, CouponList>,
      Requested<typeof loadCouponsPage, CouponList>,
      Requested<typeof activateCoupon, { couponId: string }>,
      Requested<typeof consumeCoupon, { couponId: string; consumeTime: number; coupon?: CouponRecord }> {}
}
