import type {
  OrderRecord,
  PaymentMethod,
  ProductRecord,
  PromoCodeRecord,
  ShopRecord,
  SubmitOrderReply,
} from '@/api/records';
import { config } from '@/core/config/config';
import { path, serverUrl } from '@/core/requests/path';
import type { Made, Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { createType } from '@/core/state/createType';
import { texts } from '@/core/texts/texts';
import { getSelectedEntityId } from '@/features/dataSource/state/mainSelectors';
import type { SyncedCart } from '../cartCopy/SyncedCart';
import { submitOrderPayload, type OrderData } from '../rules/submitOrderPayload';
import type { CartLine, CartProduct, PromoCodeDiscount } from './CartFields';

/** Without a shop: one more of a product that the cart holds. */
export const addToCart = (product: CartProduct, shop?: ShopRecord) => ({
  type: actionTypes.ADD_TO_CART,
  product,
  shop,
  analytics: true,
});
export const removeFromCart = (product: Pick<CartLine, 'id' | 'price' | 'subId'>) => ({
  type: actionTypes.REMOVE_FROM_CART,
  product,
});
export const clearCart = () => ({ type: actionTypes.CLEAR_CART });

export const TAKE_PRICES = createType('TAKE_PRICES', 'cartLines');
/** What the guest chose stays, at the prices that these products have now. */
export const takePrices = (products: ProductRecord[]) => ({ type: TAKE_PRICES, products });

/** Opens the options window for a product or a line; null closes it. */
export const setProductWithOptions = (product: CartProduct | CartLine | null) => ({
  type: actionTypes.SET_PRODUCT_WITH_OPTIONS,
  product,
});
export const updateCartProduct = (product: Partial<CartLine>, index: number) => ({
  type: actionTypes.UPDATE_CART_PRODUCT,
  product,
  index,
});

export const setCartRestrictions = (shop: ShopRecord) => ({ type: actionTypes.SET_CART_RESTRICTIONS, shop });
export const unsetAddProductError = () => ({ type: actionTypes.UNSET_ADD_PRODUCT_ERROR });
/** Looks for the cart's other pickup shops among the shops of all features. */
export const setPickupPointsList = (features: Record<string, ShopRecord[]>) => ({
  type: actionTypes.SET_PICKUP_POINTS_LIST,
  features,
});
export const setDeliveryTime = (id: string | null) => ({ type: actionTypes.SET_DELIVERY_TIME, id });

export const getPromoCode = (promoCode: string, eventId: string | null) => ({
  type: actionTypes.GET_PROMO_CODE,
  url: serverUrl(path`/promocode?promoCode=${promoCode}&eventId=${eventId ?? ''}`),
  promoCode,
  eventId,
  selectors: { getSelectedEntityId } as {
    getSelectedEntityId: typeof getSelectedEntityId;
    payload?: { getSelectedEntityId: string | null };
  },
  isRSAA: true,
  analytics: true,
});
export const setPromoCodeDiscount = (
  promoCode: string,
  promoCodeDiscount: PromoCodeDiscount,
  waits?: boolean,
) => ({
  type: actionTypes.SET_PROMO_CODE_DISCOUNT,
  promoCode,
  promoCodeDiscount,
  ...(waits && { waits }),
});
export const removePromoCode = (promoCode: string | null) => ({
  type: actionTypes.REMOVE_PROMO_CODE,
  promoCode,
});

export const synchronizeCart = (data: Partial<SyncedCart> = {}) => ({
  type: actionTypes.SYNCHRONIOZE_CART,
  data,
});
export const setSyncVersion = (version: string) => ({ type: actionTypes.SET_SYNC_VERSION, version });

export const submitOrder = (order: OrderData) => ({
  type: actionTypes.SUBMIT_ORDER,
  url: serverUrl(path`/orders/process`),
  method: 'POST',
  payload: submitOrderPayload(order),
  userSeat: order.seatRoute,
  isRSAA: true,
  analytics: true,
});

export const registerStripeCard = (payload: Record<string, unknown>, provider = 'stripe') => ({
  type: actionTypes.REGISTER_STRIPE_CARD,
  url: serverUrl(path`/paymentmethods/${provider}/`),
  method: 'POST',
  payload,
  isRSAA: true,
  analytics: true,
});

/** Identity-number checks take their time, and have an error text of their own. */
const sendIdentityNumber = <Type extends string>(type: Type, provider: string, ssn: string) => ({
  type,
  url: serverUrl(path`/paymentmethods/${provider}/init`),
  method: 'POST',
  payload: { ssn },
  isRSAA: true,
  fetchTimeout: config.UI_CONFIG.SsnRegisterPage.fetchTimeout,
  timeoutError: { title: null, description: texts.ssnTimeoutErrorText },
});
export const sendSsn = (ssn: string) => sendIdentityNumber(actionTypes.SEND_SSN, 'afterpay', ssn);
export const sendEurolan = (ssn: string) => sendIdentityNumber(actionTypes.SEND_EUROLAN, 'euroloan', ssn);

/** The card that was just registered. */
type RegisteredCard = Partial<PaymentMethod> & { methodTitle?: string };

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<
        | typeof addToCart
        | typeof removeFromCart
        | typeof clearCart
        | typeof takePrices
        | typeof setProductWithOptions
        | typeof updateCartProduct
        | typeof unsetAddProductError
        | typeof setPickupPointsList
        | typeof setDeliveryTime
        | typeof setPromoCodeDiscount
        | typeof removePromoCode
        | typeof synchronizeCart
        | typeof setSyncVersion
      >,
      Requested<typeof getPromoCode, Partial<PromoCodeRecord>>,
      Omit<Requested<typeof submitOrder, OrderRecord | SubmitOrderReply>, 'SUBMIT_ORDER_FAILURE'>,
      Requested<typeof registerStripeCard, RegisteredCard>,
      Requested<typeof sendSsn, PaymentMethod[]>,
      Requested<typeof sendEurolan, PaymentMethod[]> {
    /** The cart's guard also says where the guest is shopping. */
    SET_CART_RESTRICTIONS: { shop: ShopRecord; featureId?: string; eventId?: string | null };
    SET_CART_RESTRICTIONS_ERROR: object;
    CLEAR_CART_RESTRICTIONS: object;
    FILTER_SELECTED_CREDIT_CARD: { disabledPaymentMethods: string[]; selectedCreditCard?: PaymentMethod };
    /** The server's refusal comes without the fields of the request. */
    SUBMIT_ORDER_FAILURE: { error: unknown };
  }
}
