import { List, Map, type MapOf } from 'immutable';
import type { PaymentMethod, ProductRecord, ShopRecord } from '@/api/records';
import type { FirstGenerationSlice } from '@/core/state/slice';

/** What binds the cart to one shop. */
export type CartRestrictions = {
  deliveryCategory: string | null;
  shopId: string | null;
  eventId: string | null;
  featureId: string | null;
  minOrderSum: number | null;
  pickupPoint: string | null;
  disabledPaymentMethods: string[];
};

export const noRestrictions: CartRestrictions = {
  deliveryCategory: null,
  shopId: null,
  eventId: null,
  featureId: null,
  minOrderSum: null,
  pickupPoint: null,
  disabledPaymentMethods: ['visa', 'mobilepay_oidc', 'mobilepay', 'vipps', 'pivo', 'swish'],
};

export type CartFields = {
  userCartSummary: number;
  userCartProducts: List<unknown>;
  totalItemsCount: number;
  methodCode: string | null;
  methodId: string | null;
  methodTitle: string | null;
  stripeRegistering: boolean;
  stripeRegisterFail: boolean;
  stripeRegisterSuccess: boolean;
  stripeRegisterResponse: unknown;
  error: unknown;
  creditCards: List<PaymentMethod>;
  getCreditCardsSuccess: boolean;
  getCreditCardsError: unknown;
  getCreditCardsLoading: boolean;
  selectedCreditCard: Map<string, unknown>;
  restrictions: MapOf<CartRestrictions>;
  restrictionsError: unknown;
  productWithOptions: ProductRecord | null;
  promoCode: string | null;
  promoCodeDiscount: unknown;
  promoCodeLoading: boolean;
  deliveryTimeId: string | null;
  availableDeliveryShops: List<ShopRecord>;
  ssnSent: boolean;
  ssnError: unknown;
  eurolanSent: boolean;
  eurolanError: unknown;
  syncVersion: unknown;
  syncByUser: boolean;
  productsCounter: Map<string, unknown>;
};

declare module '@/core/state/RootState' {
  interface RootState {
    cartReducer: MapOf<CartFields>;
  }
}

export const cartReducer: FirstGenerationSlice<CartFields> = {
  initial: () =>
    Map<CartFields>({
      userCartSummary: 0,
      userCartProducts: List(),
      totalItemsCount: 0,
      methodCode: null,
      methodId: null,
      methodTitle: null,
      stripeRegistering: false,
      stripeRegisterFail: false,
      stripeRegisterSuccess: false,
      stripeRegisterResponse: null,
      error: null,
      creditCards: List(),
      getCreditCardsSuccess: false,
      getCreditCardsError: false,
      getCreditCardsLoading: false,
      selectedCreditCard: Map(),
      restrictions: Map<CartRestrictions>(noRestrictions),
      restrictionsError: false,
      productWithOptions: null,
      promoCode: null,
      promoCodeDiscount: null,
      promoCodeLoading: false,
      deliveryTimeId: null,
      availableDeliveryShops: List(),
      ssnSent: false,
      ssnError: null,
      eurolanSent: false,
      eurolanError: null,
      syncVersion: null,
      syncByUser: false,
      productsCounter: Map(),
    }),
  handlers: {},
};
