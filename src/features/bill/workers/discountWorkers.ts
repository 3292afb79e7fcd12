import { apiRequest } from '@/core/requests/apiRequest';
import { errorBodyOf } from '@/core/requests/fetchData';
import { path, inQuery } from '@/core/requests/path';
import { types as appTypes } from '@/core/session/appActions';
import { put, read } from '@/core/state/workers/effects';
import { requestWorker } from '@/core/state/workers/requestWorker';
import { every, latest, type Watcher } from '@/core/state/workers/watch';
import { types as userTypes } from '@/features/account/state/profileActions';
import {
  getActualDiscountAccountBalance,
  getMembershipDiscountPercent,
} from '@/features/account/state/profileSelectors';
import { getMarketId } from '@/features/market/state/market';
import { selectDiscountCoupon, setDiscountsAndFees } from '../state/billActions';
import { selectIfDiscountCouponIsValid, selectPromoCode } from '../state/billSelectors';
import { types } from '../state/billTypes';

const priceInputs = [
  types.CLEAR,
  types.VERIFY.SUCCESS,
  types.VERIFY.FAILURE,
  types.VERIFY_DELIVERY_ADDRESS.SUCCESS,
  types.SET_DISCOUNT_BY_TYPE_SELECTED,
  types.GET_PROMO_CODE_DISCOUNT.SUCCESS,
  types.RESET_PROMO_CODE_DISCOUNT,
  types.CHECK_BILL_DATA,
  types.SELECT_DISCOUNT_COUPON,
  types.RESET_PRODUCTS,
  appTypes.GET_START_DATA.SUCCESS,
  userTypes.SET_USER_PROFILE_DATA,
];

function* recalculate() {
  const { value: _value, request: _request, ...promoCodeDiscounts } = yield* read(selectPromoCode);
  yield* put(
    setDiscountsAndFees({
      discountAccountBalance: yield* read(getActualDiscountAccountBalance),
      membershipDiscountPercent: yield* read(getMembershipDiscountPercent),
      promoCodeDiscounts,
    }),
  );
}

const getPromoCode = requestWorker(
  types.GET_PROMO_CODE_DISCOUNT,
  (state, { payload }) => {
    // A venue's id goes by this name too.
    const eventId = getMarketId(state);
    const query = { ...payload, ...(eventId && { eventId }) };
    return apiRequest(state, 'GET', path`/promocode${inQuery(query, encodeURIComponent)}`);
  },
  {
    // The server answers 200 for a refused code; only a missing "code" tells.
    beforeSuccess(response) {
      if (!response?.code) throw { error: response };
    },
    errorOf: errorBodyOf,
  },
);

const getCoupons = requestWorker(
  types.GET_DISCOUNT_COUPONS,
  (state, { payload }) => apiRequest(state, 'GET', path`/coupons${inQuery(payload)}`),
  { request: ({ payload }) => ({ payload }) },
);

function* checkCoupon() {
  if (!(yield* read(selectIfDiscountCouponIsValid))) yield* put(selectDiscountCoupon(null));
}

export const discountWorkers: Watcher[] = [
  every(priceInputs, recalculate),
  every(types.GET_PROMO_CODE_DISCOUNT.START, getPromoCode),
  latest(types.GET_DISCOUNT_COUPONS.START, getCoupons),
  every(types.VALIDATE_DISCOUNT_COUPON, checkCoupon),
];
