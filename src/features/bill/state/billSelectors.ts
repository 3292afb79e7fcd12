/*
 * Reads the cart's bill, restrictions and coupon straight from the state, with no caching.
 */
import type { RootState } from '@/core/state/RootState';
import { uppercaseDelivery } from '@/features/dataSource/rules/deliveryTypes';
import { byMerchantId } from '../rules/byMerchantId';

/* What the workers read. What only a screen would ask is in `billViewSelectors`, outside the first script. */

export const getBillProductsCount = ({ cart }: RootState) => cart.billProductsCount;
/** The number of lines. */
export const selectIsCartNotEmpty = ({ cart }: RootState) => cart.bill.size;
/**
 * The first line speaks for the whole bill; an empty bill gives null.
 */
export const getMerchantId = ({ cart }: RootState) => cart.bill.first()?.merchantId || null;
/**
 * The type is put in upper case here, so callers compare it with upper-case constants.
 */
export const getDeliveryType = ({ cart }: RootState) =>
  uppercaseDelivery(cart.restrictions.shop?.deliveryType);
export const getShopIdFromRestrictions = ({ cart }: RootState) => cart.restrictions.shop?.id;
export const getFeatureId = ({ cart }: RootState) => cart.restrictions.featureId;
export const selectPromoCode = ({ cart }: RootState) => cart.promoCode;
export const getDeliveryAddress = ({ cart }: RootState) => cart.deliveryAddress;

/**
 * No coupon counts as valid, and so does any coupon while the merchant is unknown.
 */
export function selectIfDiscountCouponIsValid(state: RootState) {
  const [coupon, merchantId] = [state.cart.discountCoupon, getMerchantId(state)];
  return !coupon || !merchantId || byMerchantId(merchantId)(coupon);
}
