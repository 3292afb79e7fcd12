import { List, Map } from 'immutable';
import type { PaymentMethod, ProductRecord, PromoCodeRecord, ShopRecord } from '@/api/records';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';

/** What a guest adds: a product, for one with options with the choice. */
export type CartProduct = ProductRecord & {
  selectedOption?: string | string[] | null;
  /** The shop of a product that was added with options. */
  shop?: ShopRecord;
};

/** A product without options has one line, which counts; one with options a line of its own at each add. */
export type CartLine = CartProduct & {
  count: number;
  /** Tells the lines of one product with options apart. */
  subId?: string;
};

/** What binds the cart to one shop. */
export type CartRestrictions = {
  deliveryCategory: string | null;
  shopId: string | null;
  /** The event or the venue. */
  eventId: string | null;
  featureId: string | null;
  minOrderSum: number | null;
  pickupPoint: string | null;
  /** Codes of the payment methods that the shop refuses. */
  disabledPaymentMethods: string[];
};

/**
 * The rules of an accepted promo code or of an action code's discount; after a refused code only `error`.
 * `isPromoCode`: the server has accepted it at `/promocode`, which needn't know those of action codes.
 */
export type PromoCodeDiscount = Partial<PromoCodeRecord> & { error?: true; isPromoCode?: true };
export type WaitingDiscount = { promoCode: string; promoCodeDiscount: PromoCodeDiscount };

/** Shop → product → pieces in the cart. */
export type ProductsCounter = Map<string, Map<string, number>>;

export type CartFields = {
  userCartSummary: number;
  userCartProducts: List<CartLine>;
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
  /** The method codes that the newer cart's shop doesn't take. */
  refusedByNewerCart: string[];
  getCreditCardsSuccess: boolean;
  getCreditCardsError: boolean;
  getCreditCardsLoading: boolean;
  /** Empty when none is selected. */
  selectedCreditCard: MapOf<Partial<PaymentMethod>>;
  restrictions: MapOf<CartRestrictions>;
  restrictionsError: boolean;
  /** The product whose options the guest is choosing: a new one, or a line of the cart. */
  productWithOptions: CartProduct | CartLine | null;
  promoCode: string | null;
  promoCodeDiscount: PromoCodeDiscount | null;
  promoCodeLoading: boolean;
  /** For the next order, wherever that is: it goes along from cart to cart until a product is added to one. */
  waitingDiscount: WaitingDiscount | null;
  deliveryTimeId: string | null;
  /** The pickup shops that sell all that is in the cart. */
  availableDeliveryShops: List<ShopRecord>;
  ssnSent: boolean;
  ssnError: unknown;
  eurolanSent: boolean;
  eurolanError: unknown;
  /** Names one state of the cart among the guest's devices. */
  syncVersion: string | null;
  /** That version was made on this device. */
  syncByUser: boolean;
  /** Something was added since the cart came from its copy. */
  filledHere: boolean;
  productsCounter: ProductsCounter;
};

export type Cart = MapOf<CartFields>;

declare module '@/core/state/RootState' {
  interface RootState {
    cartReducer: Cart;
  }
}

const unbound: CartRestrictions = {
  deliveryCategory: null,
  shopId: null,
  eventId: null,
  featureId: null,
  minOrderSum: null,
  pickupPoint: null,
  disabledPaymentMethods: [],
};

export const restrictionsOf = (known: Partial<CartRestrictions> = {}) =>
  mapOf<CartRestrictions>({ ...unbound, ...known });

/** Until a shop is known, no card of these methods is chosen for the guest. */
const neverChosen = ['visa', 'mobilepay_oidc', 'mobilepay', 'vipps', 'pivo', 'swish'];

export const firstRestrictions = () => restrictionsOf({ disabledPaymentMethods: neverChosen });

export const newCart = (): Cart =>
  mapOf<CartFields>({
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
    refusedByNewerCart: [],
    getCreditCardsSuccess: false,
    getCreditCardsError: false,
    getCreditCardsLoading: false,
    selectedCreditCard: mapOf<Partial<PaymentMethod>>({}),
    restrictions: firstRestrictions(),
    restrictionsError: false,
    productWithOptions: null,
    promoCode: null,
    promoCodeDiscount: null,
    promoCodeLoading: false,
    waitingDiscount: null,
    deliveryTimeId: null,
    availableDeliveryShops: List(),
    ssnSent: false,
    ssnError: null,
    eurolanSent: false,
    eurolanError: null,
    syncVersion: null,
    syncByUser: false,
    filledHere: false,
    productsCounter: Map(),
  });
