/*
 * Stores what the price depends on: membership, account balance, promo code, coupons, compensation
 * and the verify reply that holds the delivery fee. Some changes call priceBill at once; the
 * others only store their input, and the price catches up at the next pricing. What the server no
 * longer offers is also taken out of the cart's choices.
 */
import { groupBy } from '@/core/helpers/keyBy';
import { requestAt, RequestStatus } from '@/core/state/outcomes/requestStatus';
import type { Handlers } from '@/core/state/slice';
import { priceBill } from '../rules/priceBill';
import { types } from './billTypes';
import type { CartState } from './CartState';
import { emptyCart } from './emptyCart';

const { REQUEST, SUCCESS, FAILURE } = RequestStatus;

const promoCodeAt = (status: RequestStatus) => (state: CartState) => ({
  ...state,
  promoCode: { ...state.promoCode, request: requestAt(status) },
});

/** The inputs of the price. A worker follows each change of one with SET_DISCOUNTS_AND_FEES. */
export const discountHandlers: Handlers<CartState> = {
  [types.SET_DISCOUNTS_AND_FEES]: (
    state,
    { payload: { membershipDiscountPercent, discountAccountBalance } },
  ) =>
    priceBill({
      ...state,
      discounts: { ...state.discounts, membershipDiscountPercent, discountAccountBalance },
    }),

  [types.GET_PROMO_CODE_DISCOUNT.REQUEST]: promoCodeAt(REQUEST),
  [types.GET_PROMO_CODE_DISCOUNT.FAILURE]: promoCodeAt(FAILURE),
  // The amounts are replaced as a whole, so nothing of an earlier code remains, and a missing
  // amount counts as 0.
  [types.GET_PROMO_CODE_DISCOUNT.SUCCESS]: (state, { response }) => ({
    ...state,
    promoCode: {
      request: requestAt(SUCCESS),
      value: response?.code ?? '',
      itemDiscountPercent: response?.itemDiscountPercent || 0,
      itemDiscountPrice: response?.itemDiscountPrice || 0,
      totalDiscountPercent: response?.totalDiscountPercent || 0,
      totalDiscountPrice: response?.totalDiscountPrice || 0,
    },
  }),
  [types.RESET_PROMO_CODE_DISCOUNT]: state => ({ ...state, promoCode: emptyCart().promoCode }),

  [types.GET_DISCOUNT_COUPONS.REQUEST]: state => ({
    ...state,
    discountCoupons: [],
    discountCouponsRequest: requestAt(REQUEST),
  }),
  // The new list, or its failure, may drop the chosen coupon, whose discount must not stay in the price.
  [types.GET_DISCOUNT_COUPONS.SUCCESS]: (state, { response }) => {
    // The reply may be a bare array or an object with items; without either the list is empty.
    const all = (Array.isArray(response) ? response : response?.items) ?? [];
    const discountCoupons = all.filter(coupon => coupon.discountPrice || coupon.discountPercent);
    // The chosen coupon is matched by id among those with a discount, and the stored record is
    // kept rather than the new one.
    const stays = discountCoupons.some(({ id }) => id === state.discountCoupon?.id);
    return priceBill({
      ...state,
      discountCoupons,
      discountCoupon: stays ? state.discountCoupon : null,
      discountCouponsRequest: requestAt(SUCCESS),
    });
  },
  [types.GET_DISCOUNT_COUPONS.FAILURE]: state =>
    priceBill({
      ...state,
      discountCoupon: null,
      discountCoupons: [],
      discountCouponsRequest: requestAt(FAILURE),
    }),
  [types.SELECT_DISCOUNT_COUPON]: (state, { payload }) => ({ ...state, ...payload }),

  // Only the status changes, so the delivery fee of the last reply stays in the price while a new
  // check runs.
  [types.VERIFY.REQUEST]: state => ({ ...state, verifyRequest: { ...state.verifyRequest, status: REQUEST } }),
  [types.VERIFY.SUCCESS]: (state, { response }) => {
    const verified = { ...state, verifyRequest: requestAt(SUCCESS, { data: response }) };
    // A reply that says nothing about discounts changes neither the offers nor the choice.
    if (!response?.discounts) return verified;
    const chosen = state.discountsByTypeSelected.compensation;
    // The chosen compensation is looked up by couponId and replaced by the server's newer record,
    // so an amount of 1 can become 2. One that is missing or unavailable is cleared.
    const offered = chosen && response.discounts.find(({ couponId }) => couponId === chosen.couponId);
    // The empty list comes first so that compensation is an array even when the reply has none of
    // that type.
    return {
      ...verified,
      discountsByType: { compensation: [], ...groupBy(response.discounts, ({ type }) => type) },
      discountsByTypeSelected: { compensation: offered?.available ? offered : null },
    };
  },
  // The offers go, but the chosen compensation stays, and the new record no longer holds the
  // earlier reply or its fee.
  [types.VERIFY.FAILURE]: (state, { error }) => ({
    ...state,
    verifyRequest: requestAt(FAILURE, { error }),
    discountsByType: { ...state.discountsByType, compensation: [] },
  }),
  [types.SET_DISCOUNT_BY_TYPE_SELECTED]: (state, { payload }) => ({
    ...state,
    discountsByTypeSelected: { ...state.discountsByTypeSelected, [payload.type]: payload.discount },
  }),
};
