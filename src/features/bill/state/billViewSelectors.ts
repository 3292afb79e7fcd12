/*
 * Gives screens their view of the cart: the bill, delivery choices, discounts and the server's
 * word on the order. Most selectors hand out a part of the state as it is, so its identity changes
 * only when the state does. The two that filter lists go through `createSelector`, since a new
 * array on each call would look like a change to a subscribed component.
 */
import { createSelector } from 'reselect';
import { isLoading } from '@/core/state/outcomes/requestStatus';
import type { RootState } from '@/core/state/RootState';
import { getBillActualPrice } from '@/features/payments/state/newerCartSelectors';
import { byMerchantId } from '../rules/byMerchantId';
import { compareDiscountCoupons } from '../rules/compareDiscountCoupons';
import { getMerchantId } from './billSelectors';

// The bill
export const getBillTotalPrice = ({ cart }: RootState) => cart.billTotalPrice;
/** In cents, not rounded: a payment takes `inCents` of the price. */
export const selectBillActualAmount = (state: RootState) => 100 * getBillActualPrice(state);
/**
 * Undefined when no line has this key; the key is not the product's id when the product has
 * options.
 */
export const getCartProductByBillKey = ({ cart }: RootState, key: string) => cart.bill.get(key);
/** Lines, not units. */
export const selectShopCartItemsCount = ({ cart }: RootState) => cart.bill.size;
/**
 * Keyed by shop id, then by product id.
 */
export const selectProductCountByShop = ({ cart }: RootState) => cart.productCountByShop;
/**
 * Takes the shop first and returns a selector, a new function on each call. A shop with no counts
 * gives undefined, not an empty record.
 */
export const selectShopCartProductsCount = (shopId: string) => (state: RootState) =>
  selectProductCountByShop(state)[shopId];
export const getShopMinimumOrderSum = ({ cart }: RootState) => cart.restrictions.shop?.minimumOrderSum;

// Delivery
export const selectCartOptions = ({ cart }: RootState) => cart.options;
/** The offered times together with the chosen one. */
export const getDeliveryTimeOptions = ({ cart }: RootState) => cart.options.deliveryTime;
export const selectDeliveryTimeOptions = ({ cart }: RootState) => cart.options.deliveryTime.options;
/**
 * Null while nothing is chosen, as with the place and the method below.
 */
export const selectDeliveryTimeSelected = ({ cart }: RootState) => cart.options.deliveryTime.selected;
export const selectDeliveryPlaceOptions = ({ cart }: RootState) => cart.options.deliveryPlace.options;
export const selectDeliveryPlaceSelected = ({ cart }: RootState) => cart.options.deliveryPlace.selected;
export const selectDeliveryMethodOptions = ({ cart }: RootState) => cart.options.deliveryMethod.options;
export const selectDeliveryMethodSelected = ({ cart }: RootState) => cart.options.deliveryMethod.selected;
export const getVerifyDeliveryAddressStatus = ({ cart }: RootState) =>
  cart.verifyDeliveryAddressRequest.status;

// Discounts
export const getMembershipDiscount = ({ cart }: RootState) => cart.discounts.membershipDiscount;
/**
 * What was really taken off, which can be less than the account's balance when little was left to
 * pay.
 */
export const getDiscountAccountDiscount = ({ cart }: RootState) => cart.discounts.discountAccount;
export const getPromoCodeDiscount = ({ cart }: RootState) => cart.discounts.promoCodeDiscount;
/**
 * The four below are the terms of the promo code, not money taken off; that is
 * `getPromoCodeDiscount`.
 */
export const getPromoCodeItemDiscountPercent = ({ cart }: RootState) => cart.promoCode.itemDiscountPercent;
export const getPromoCodeItemDiscountPrice = ({ cart }: RootState) => cart.promoCode.itemDiscountPrice;
/**
 * The percentage and the fixed price of the total add up: 10 percent and 5 on a remaining 100 take
 * off 15.
 */
export const getPromoCodeTotalDiscountPercent = ({ cart }: RootState) => cart.promoCode.totalDiscountPercent;
export const getPromoCodeTotalDiscountPrice = ({ cart }: RootState) => cart.promoCode.totalDiscountPrice;

export const selectDiscountCoupons = ({ cart }: RootState) => cart.discountCoupons;
export const selectDiscountCouponsStatus = ({ cart }: RootState) => cart.discountCouponsRequest.status;
export const selectIsDiscountCouponsLoading = (state: RootState) =>
  isLoading(selectDiscountCouponsStatus(state));
/**
 * `filter` makes a new array, so the sort leaves the list in the state alone. Without a merchant,
 * as with an empty bill, only coupons that name no merchants remain.
 */
export const selectDiscountCouponsByMerchantId = createSelector(
  [selectDiscountCoupons, getMerchantId],
  (coupons, merchantId) => coupons.filter(byMerchantId(merchantId)).sort(compareDiscountCoupons),
);

// What the server says of the order
export const selectVerifyStatus = ({ cart }: RootState) => cart.verifyRequest.status;
export const selectVerifyData = ({ cart }: RootState) => cart.verifyRequest.data;

/** 0 unless it takes longer than usual. */
export function selectOrderPreparingTime(state: RootState) {
  // Without a usual time to compare with, `Infinity` makes the answer 0. With a usual 20, a time
  // of 30 gives 30 and one of 20 gives 0.
  const { preparingTime, defaultPreparingTime } = selectVerifyData(state)?.timeEstimates ?? {};
  return preparingTime && preparingTime > (defaultPreparingTime ?? Infinity) ? preparingTime : 0;
}

export const selectDiscountsByType = ({ cart }: RootState) => cart.discountsByType;
/**
 * Works again only when `discountsByType` is replaced, and keeps the discounts in their order.
 */
export const selectCompensationDiscount = createSelector(selectDiscountsByType, ({ compensation }) =>
  compensation.filter(({ available }) => available),
);
/**
 * Null when none is chosen. Pricing checks `available` on it once more, so a chosen discount need
 * not lower the price.
 */
export const selectCompensationDiscountSelected = ({ cart }: RootState) =>
  cart.discountsByTypeSelected.compensation;
