import { plain } from '@/core/state/plain';
import type { RootState } from '@/core/state/RootState';
import { statusOfFlags } from '@/core/state/useRequestOutcome';
import type { CouponsFields } from './couponsReducer';

const field =
  <Name extends keyof CouponsFields>(name: Name) =>
  (state: RootState) =>
    plain(state.couponsReducer.get(name));

export const selectCoupons = field('coupons');
export const selectCouponsPage = field('couponsPage');
export const selectCouponsPageCount = field('couponsMaxPage');
export const selectCouponsPageLoading = field('couponsPageLoading');
export const selectCouponsRefreshing = field('isRefreshCoupons');

export const selectConsumeCouponStatus = ({ couponsReducer: coupons }: RootState) =>
  statusOfFlags(coupons.get('isLoading'), coupons.get('isConsumed'), coupons.get('isError'));
export const selectActivateCouponStatus = (state: RootState) => {
  const { loading, data, error } = field('activateCouponRequest')(state);
  return statusOfFlags(loading, data, error);
};
