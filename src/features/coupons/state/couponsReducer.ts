import { List, Map, type MapOf } from 'immutable';
import type { CouponRecord } from '@/api/records';
import type { FirstGenerationSlice } from '@/core/state/slice';

type ActivateCoupon = { loading: boolean; data: unknown; error: unknown };

export type CouponsFields = {
  coupons: List<CouponRecord>;
  couponsPage: number;
  couponsMaxPage: number;
  couponsPageLoading: boolean;
  isRefreshCoupons: boolean;
  isLoading: boolean;
  isError: boolean;
  isConsumed: boolean;
  activateCouponRequest: MapOf<ActivateCoupon>;
};

declare module '@/core/state/RootState' {
  interface RootState {
    couponsReducer: MapOf<CouponsFields>;
  }
}

export const couponsReducer: FirstGenerationSlice<CouponsFields> = {
  initial: () =>
    Map<CouponsFields>({
      coupons: List(),
      couponsPage: 0,
      couponsMaxPage: 0,
      couponsPageLoading: false,
      isRefreshCoupons: false,
      isLoading: false,
      isError: false,
      isConsumed: false,
      activateCouponRequest: Map<ActivateCoupon>({ loading: false, data: null, error: false }),
    }),
  handlers: {},
};
