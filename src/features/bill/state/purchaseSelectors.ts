/*
 * Reads from the cart the values a purchase's body is made of, and the body already sent. Each
 * selector settles its own fallback for a missing choice or reply, and the fallbacks differ
 * between null, undefined, 0 and an empty string, so callers must not treat them alike.
 */
import { createSelector } from 'reselect';
import { plain } from '@/core/state/maps/plain';
import type { RootState } from '@/core/state/RootState';

// What a purchase's body is made of

/** Keys that are whole numbers come first, rising; the others in the bill's order. */
export const selectCartProductsById = ({ cart }: RootState) => plain(cart.bill);
/**
 * Lines added as 500, b and 20 come out as 20, 500 and b.
 */
export const selectBillProductsList = createSelector(selectCartProductsById, lines => Object.values(lines));
export const getPickupPoint = ({ cart }: RootState) => cart.restrictions.shop?.pickupPoint || '';
export const getSelectedDeliveryTimeId = ({ cart }: RootState) =>
  cart.options.deliveryTime.selected?.id || null;
/**
 * Here ?? keeps a time value of 0, which || would turn into null.
 */
export const getSelectedDeliveryTimeValue = ({ cart }: RootState) =>
  cart.options.deliveryTime.selected?.value ?? null;
export const selectDeliveryMethodSelectedId = ({ cart }: RootState) =>
  cart.options.deliveryMethod.selected?.id;
/**
 * Counts as 0 until a verify reply with a fee is stored.
 */
export const selectDeliveryFee = ({ cart }: RootState) => cart.verifyRequest.data?.deliveryFee || 0;
export const getPromoCodeValue = ({ cart }: RootState) => cart.promoCode.value || null;
export const selectDiscountsByTypeSelected = ({ cart }: RootState) => cart.discountsByTypeSelected;
export const getAdditionalNotes = ({ cart }: RootState) => cart.additional.notes;
export const getAdditionalRequest = ({ cart }: RootState) => cart.additional.request;

export const selectDiscountCoupon = ({ cart }: RootState) => cart.discountCoupon;
/**
 * One discount is sent at most, and the amount wins: 4 off together with 50% gives only the 4. A
 * coupon with neither gives null.
 */
export const selectPurchaseCoupon = createSelector(selectDiscountCoupon, coupon => {
  if (coupon?.discountPrice) return { id: coupon.id, discountPrice: coupon.discountPrice };
  return coupon?.discountPercent ? { id: coupon.id, discountPercent: coupon.discountPercent } : null;
});

const resolved = ({ cart }: RootState) => cart.verifyDeliveryAddressRequest.data;
/**
 * A latitude of 0 is valid, so only a missing one becomes an empty string.
 */
export const getDeliveryAddressGeoLatitude = (state: RootState) => resolved(state)?.geoLatitude ?? '';
export const getDeliveryAddressGeoLongitude = (state: RootState) => resolved(state)?.geoLongitude ?? '';
export const getFormattedDeliveryAddress = (state: RootState) => resolved(state)?.formattedAddress || '';

/** The body that was sent, until the purchase is complete. */
export const selectPurchasePayload = ({ cart }: RootState) => cart.purchasePayload;
