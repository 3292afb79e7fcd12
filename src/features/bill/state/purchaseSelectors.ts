import { createSelector } from 'reselect';
import { plain } from '@/core/state/plain';
import { isLoading } from '@/core/state/requestStatus';
import type { RootState } from '@/core/state/RootState';
import { REDIRECT_VIEW_TYPES } from '@/features/orders/rules/redirectViewTypes';

// What a purchase's body is made of

/** Keys that are whole numbers come first, rising; the others in the bill's order. */
export const selectCartProductsById = ({ cart }: RootState) => plain(cart.bill);
export const selectBillProductsList = createSelector(selectCartProductsById, lines => Object.values(lines));
export const getPickupPoint = ({ cart }: RootState) => cart.restrictions.shop?.pickupPoint || '';
export const getSelectedDeliveryTimeId = ({ cart }: RootState) =>
  cart.options.deliveryTime.selected?.id || null;
export const getSelectedDeliveryTimeValue = ({ cart }: RootState) =>
  cart.options.deliveryTime.selected?.value || null;
export const selectDeliveryMethodSelectedId = ({ cart }: RootState) =>
  cart.options.deliveryMethod.selected?.id;
export const selectDeliveryFee = ({ cart }: RootState) => cart.verifyRequest.data?.deliveryFee || 0;
export const getPromoCodeValue = ({ cart }: RootState) => cart.promoCode.value || null;
export const selectDiscountsByTypeSelected = ({ cart }: RootState) => cart.discountsByTypeSelected;
export const getAdditionalNotes = ({ cart }: RootState) => cart.additional.notes;
export const getAdditionalRequest = ({ cart }: RootState) => cart.additional.request;

export const selectDiscountCoupon = ({ cart }: RootState) => cart.discountCoupon;
export const selectPurchaseCoupon = createSelector(selectDiscountCoupon, coupon => {
  if (coupon?.discountPrice) return { id: coupon.id, discountPrice: coupon.discountPrice };
  return coupon?.discountPercent ? { id: coupon.id, discountPercent: coupon.discountPercent } : null;
});

const resolved = ({ cart }: RootState) => cart.verifyDeliveryAddressRequest.data;
export const getDeliveryAddressGeoLatitude = (state: RootState) => resolved(state)?.geoLatitude || '';
export const getDeliveryAddressGeoLongitude = (state: RootState) => resolved(state)?.geoLongitude || '';
export const getFormattedDeliveryAddress = (state: RootState) => resolved(state)?.formattedAddress || '';

// How it goes

export const selectPurchaseRequest = ({ cart }: RootState) => cart.purchaseRequest;
export const selectPurchasePayload = ({ cart }: RootState) => cart.purchasePayload;

const reply = (state: RootState) => selectPurchaseRequest(state).data;
export const getPurchaseRedirectView = (state: RootState): string =>
  reply(state)?.redirectView || REDIRECT_VIEW_TYPES.DEFAULT;
export const getPurchaseResultTitle = (state: RootState) => reply(state)?.title || '';
export const getPurchaseResultDescription = (state: RootState) => reply(state)?.description || '';
export const selectSubmittedOrder = (state: RootState) => reply(state)?.submittedOrder;
export const getSubmittedOrderId = (state: RootState) => selectSubmittedOrder(state)?.id || '';
export const getPurchasePendingFlag = (state: RootState) =>
  selectSubmittedOrder(state)?.purchasePending || false;

export const getCancelPurchasingRequestStatus = ({ cart }: RootState) => cart.cancelPurchasingRequest.status;
export const getRefreshPurchasingRequestStatus = ({ cart }: RootState) =>
  cart.refreshPurchasingRequest.status;
export const selectRefreshPurchasingStatusLoading = (state: RootState) =>
  isLoading(getRefreshPurchasingRequestStatus(state));
export const selectReconnectionStatus = ({ cart }: RootState) => cart.purchaseReconnection.status;
export const selectPurchasingOrderStatus = ({ cart }: RootState) => cart.purchasingOrderRequest.status;
export const getPurchasePendingStatus = ({ cart }: RootState) => cart.purchasePendingStatus;
