/*
 * Builds the bodies of purchase requests out of the state, one for the bill kept on the phone and
 * one for a cart that came from the server. Both read the state through selectors and share the
 * way the resolved address is added. Both also read the clock for their tracking code, so two
 * calls on the same state can give different bodies.
 */
import type { ShoppingCart } from '@/api/records';
import type { RootState } from '@/core/state/RootState';
import { getMarketId, getMarketType } from '@/features/market/state/market';
import {
  getTransactionId,
  selectSelectedPaymentMethod,
} from '@/features/payments/state/paymentMethodSelectors';
import { CHOOSE_ITEM } from '@/features/seats/rules/seatLevelsLists';
import {
  getSeatPathConfirmed,
  selectSeatLevels,
  selectSeatPath,
} from '@/features/seats/state/newerSeatSelectors';
import { DeliveryTypes } from '@/features/serverCart/rules/cartKinds';
import { getDeliveryFreeText } from '@/features/serverCart/state/shoppingCartSelectors';
import { getDeliveryAddress, getDeliveryType } from '../state/billSelectors';
import * as purchase from '../state/purchaseSelectors';
import type { BillLine } from './billLine';

/**
 * The shape is the same with or without a seat; without one, the lists and the name are empty.
 */
function seatOf(state: RootState) {
  const path = selectSeatPath(state);
  // A seat stays confirmed when its sector is changed, though row and number are open again.
  return getSeatPathConfirmed(state) && !path.includes(CHOOSE_ITEM.value)
    ? { levelNames: selectSeatLevels(state), levelValues: path, name: path.join('/') }
    : { levelNames: [], levelValues: [], name: '' };
}

/**
 * These fields are spread last over an address, so they win over fields of the same names in it.
 */
const resolvedAddressOf = (state: RootState) => ({
  formattedAddress: purchase.getFormattedDeliveryAddress(state),
  geoLatitude: purchase.getDeliveryAddressGeoLatitude(state),
  geoLongitude: purchase.getDeliveryAddressGeoLongitude(state),
});

function deliveryOf(state: RootState) {
  const type = getDeliveryType(state);
  // The order of the fields matters: for home delivery the spread at the end replaces the
  // `pickupType` set above it. For other types it spreads `false`, which adds nothing.
  return {
    type,
    price: purchase.selectDeliveryFee(state),
    pickupPoint: purchase.getPickupPoint(state),
    seat: seatOf(state),
    pickupType: purchase.selectDeliveryMethodSelectedId(state),
    ...(type === DeliveryTypes.HOMEDELIVERY && {
      pickupType: 'address',
      deliveryAddress: { ...getDeliveryAddress(state), ...resolvedAddressOf(state) },
    }),
  };
}

/**
 * Names the fields one by one, so the rest of the product's data stays out of the request. `price`
 * is that of one unit with its options, and is not multiplied by `count`.
 */
const itemOf = (line: BillLine) => ({
  productId: line.productId,
  price: line.price,
  productName: line.productName,
  selectedOptions: line.selectedOptions,
  count: line.count,
  deliveryCategory: line.deliveryCategory,
  productCategoryId: line.productCategoryId,
  productDate: line.productDate,
  productTime: line.productTime,
  purchaseDetails: line.purchaseDetails,
});

/** The bill as it is ordered, verified and asked time slots for. */
export function createPurchaseRequestPayload(state: RootState) {
  // Read once, so that the creation time and the tracking code are the same number.
  const now = Date.now();
  // Both are needed for the market's entry, whose key is the type in lower case: type "ABC" with
  // id "7" adds `abc: { id: "7" }`.
  const [marketType, marketId] = [getMarketType(state), getMarketId(state)];
  const method = selectSelectedPaymentMethod(state);
  return {
    creationTime: now,
    trackingCode: now,
    promoCode: purchase.getPromoCodeValue(state),
    deliveryTimeId: purchase.getSelectedDeliveryTimeId(state),
    deliveryTimeValue: purchase.getSelectedDeliveryTimeValue(state),
    delivery: deliveryOf(state),
    discounts: Object.values(purchase.selectDiscountsByTypeSelected(state)).filter(Boolean),
    items: purchase.selectBillProductsList(state).map(itemOf),
    additional: { notes: purchase.getAdditionalNotes(state) },
    ...(marketType && marketId ? { [marketType.toLowerCase()]: { id: marketId } } : {}),
    paymentMethod: method
      ? { id: method.id, transactionId: getTransactionId(state) || undefined }
      : undefined,
    coupon: purchase.selectPurchaseCoupon(state) ?? undefined,
  };
}

/** A server's cart as it is ordered: with what only the phone knows of it. */
export function createShoppingCartPurchasePayload(
  state: RootState,
  { additional: _kept, ...cart }: ShoppingCart,
) {
  // Only a selected home delivery counts, not one that is merely offered; a cart without delivery
  // types sends no home address.
  const goesHome = cart.delivery?.deliveryTypes?.some(
    ({ type, selected }) => selected && type === DeliveryTypes.HOMEDELIVERY,
  );
  // The blanks and the "home" type stand after the spread, so they replace what the stored address
  // has there.
  const address = { ...getDeliveryAddress(state), name: '', city: '', addressType: 'home', area: '' };
  return {
    ...cart,
    delivery: {
      ...cart.delivery,
      homeDeliveryAddress: goesHome ? { ...address, ...resolvedAddressOf(state) } : undefined,
      deliveryFreeText: getDeliveryFreeText(state),
    },
    paymentMethods: cart.paymentMethods?.map(method =>
      method.selected ? { ...method, transactionId: getTransactionId(state) } : method,
    ),
    trackingCode: String(Date.now()),
  };
}
