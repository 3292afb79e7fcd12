/*
 * Makes the cart's starting state and blank request records. The same empty cart is used when the
 * slice starts, when a purchase succeeds and, for its promo code part, when the code is reset. The
 * bill is an OrderedMap because its lines keep the order in which they were added.
 */
import { OrderedMap } from 'immutable';
import { IRequestData, type RequestData, type RequestStatus } from '@/core/state/outcomes/requestStatus';
import type { CartState } from './CartState';

/** A request's record that holds nothing of the run before. */
export const requestAt = <Data = never>(
  status: RequestStatus,
  fields?: Partial<RequestData<Data>>,
): RequestData<Data> => ({ ...IRequestData, status, ...fields });

/**
 * Each call builds new containers, but the request fields share the one IRequestData object, so
 * they must be replaced and not changed in place. A field added here is also reset after a
 * successful purchase, unless that handler carries it over.
 */
export const emptyCart = (): CartState => ({
  bill: OrderedMap(),
  billTotalPrice: 0,
  billActualPrice: 0,
  billProductsCount: 0,
  restrictions: { featureId: null, shop: null },
  productCountByShop: {},
  discounts: {
    membershipDiscountPercent: 0,
    discountAccountBalance: 0,
    membershipDiscount: 0,
    promoCodeDiscount: 0,
    discountAccount: 0,
  },
  options: {
    deliveryTime: { options: [], selected: null },
    deliveryPlace: { options: [], selected: null },
    deliveryMethod: { options: [], selected: null },
  },
  promoCode: {
    value: '',
    request: IRequestData,
    itemDiscountPercent: 0,
    itemDiscountPrice: 0,
    totalDiscountPercent: 0,
    totalDiscountPrice: 0,
  },
  timeSlots: [],
  timeSlotsRequest: IRequestData,
  discountCoupons: [],
  discountCouponsRequest: IRequestData,
  discountCoupon: null,
  verifyRequest: IRequestData,
  discountsByType: { compensation: [] },
  discountsByTypeSelected: { compensation: null },
  deliveryAddress: {
    streetAddress: '',
    addressDetails: '',
    leaveAtDoor: false,
    notes: '',
    contactPhone: '',
    postalCode: '',
    city: '',
  },
  verifyDeliveryAddressRequest: IRequestData,
  additional: { notes: '', request: '' },
  purchaseRequest: IRequestData,
  purchasePayload: {},
  purchasingOrderRequest: IRequestData,
  purchaseReconnection: IRequestData,
  cancelPurchasingRequest: IRequestData,
  refreshPurchasingRequest: IRequestData,
  purchasePendingStatus: true,
});
