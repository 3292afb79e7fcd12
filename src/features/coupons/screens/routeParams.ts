/*
 * Types the `CouponPage` route: opening it takes a whole coupon record.
 */
import type { CouponRecord } from '@/api/records';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    CouponPage: { coupon: CouponRecord };
  }
}
