import { createSelector } from 'reselect';
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import type { RootState } from '@/core/state/RootState';
import {
  getMembershipDiscountPercent,
  getUserDiscountAccount,
} from '@/features/account/state/profileSelectors';
import { getProductsSourceEntity } from '@/features/dataSource/state/productsSource';
import { deliveryTimeOf } from '../rules/deliveryTimeOf';
import { priceOf, type PriceInput } from '../rules/priceOf';

const field = fieldsOf('cartReducer');

export const selectCartLines = field('userCartProducts');
export const selectCartSum = field('userCartSummary');
export const selectCartItemsCount = field('totalItemsCount');
export const selectCartRestrictions = field('restrictions');
/** An add was refused: the cart belongs to another shop. */
export const selectAddRefused = field('restrictionsError');
export const selectProductWithOptions = field('productWithOptions');
export const selectAvailableDeliveryShops = field('availableDeliveryShops');
export const selectDeliveryTimeId = field('deliveryTimeId');
export const selectPromoCode = field('promoCode');
export const selectPromoCodeDiscount = field('promoCodeDiscount');
export const selectWaitingDiscount = field('waitingDiscount');
/** The cart's discount is tied to no cart yet. */
export const selectDiscountWaits = (state: RootState) =>
  !!selectPromoCode(state) && selectWaitingDiscount(state)?.promoCode === selectPromoCode(state);
export const selectPromoCodeLoading = field('promoCodeLoading');
export const selectCreditCards = field('creditCards');
/** The cart copy that this cart agrees with, and whether it comes from here. */
export const selectSyncVersion = field('syncVersion');
export const selectSyncByUser = field('syncByUser');
export const selectFilledHere = field('filledHere');

/** The card that the cart pays with, or null. */
export const selectSelectedCreditCard = createSelector([field('selectedCreditCard')], card =>
  card.id ? card : null,
);

/** How many pieces of a product the cart holds from this shop. */
export const selectProductCount = (state: RootState, shopId: string, productId: string) =>
  state.cartReducer.get('productsCounter').get(shopId)?.get(productId) ?? 0;

export const selectDeliveryTime = createSelector(
  [getProductsSourceEntity, selectCartRestrictions, selectDeliveryTimeId],
  (source, { deliveryCategory }, storedId) =>
    deliveryTimeOf(source?.record.deliveryTimeOptions ?? [], deliveryCategory, storedId),
);

/** All that the price is made of. */
export const selectPriceInput = createSelector(
  [
    selectCartSum,
    selectCartLines,
    selectCartRestrictions,
    getProductsSourceEntity,
    getMembershipDiscountPercent,
    selectPromoCode,
    selectPromoCodeDiscount,
    getUserDiscountAccount,
  ],
  (
    cartTotal,
    products,
    restrictions,
    source,
    membershipPercent,
    promoCode,
    promoCodeDiscount,
    discountAccount,
  ): PriceInput => ({
    cartTotal,
    products,
    deliveryType: restrictions.deliveryCategory,
    fees: source?.record ?? null,
    membershipPercent,
    promoCodeDiscount: promoCode ? promoCodeDiscount : null,
    discountAccount,
  }),
);

/** All amounts of the cart page, and the price that is charged. */
export const selectCartPrice = createSelector([selectPriceInput], priceOf);

export const selectSsnSent = field('ssnSent');
export const selectSsnError = field('ssnError');
export const selectEurolanSent = field('eurolanSent');
export const selectEurolanError = field('eurolanError');
