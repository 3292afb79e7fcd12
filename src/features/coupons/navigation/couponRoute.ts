import type { CouponRecord } from '@/api/records';
import { routeTo } from '@/core/navigation/routeTo';
import type { RootState } from '@/core/state/RootState';
import { selectEmailVerified } from '@/features/account/state/profileSelectors';

/** Only a guest with a verified address gets to a coupon: others are asked to sign in. */
export const couponRoute = (state: RootState, coupon: CouponRecord) =>
  selectEmailVerified(state) ? routeTo('CouponPage', { coupon }) : routeTo('SignInPage');
