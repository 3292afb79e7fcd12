import type { PaymentMethod } from '@/api/records';
import type { Made, Worked } from '@/core/state/Actions';
import { metaOf, type Callbacks } from '@/core/state/workers/callbacks';
import { types } from './paymentMethodTypes';

/** A visit to the card terminal, which ends on one of the two addresses. */
export type Transaction = { transactionId: string; redirectSuccess: string; redirectError: string };
export type Merchant = { merchantId?: string; currencyCode?: string };

export type Payment = Callbacks<Transaction> & {
  paymentMethodId: string;
  /** In euros. */
  amount: number;
  productId?: string;
  isSwishEnabled?: boolean;
  orderId?: string;
};

export const getPaymentMethods = (callbacks: Callbacks<PaymentMethod[]> = {}) => ({
  type: types.GET_PAYMENT_METHODS.START,
  meta: metaOf(callbacks),
});
/** For the next payment; the cart takes it for its own. */
export const selectPaymentMethod = (paymentMethod: Partial<PaymentMethod> | null) => ({
  type: types.SELECT_PAYMENT_METHOD,
  paymentMethod,
});
export const editPaymentMethod = (payload: PaymentMethod) => ({
  type: types.EDIT_PAYMENT_METHOD.START,
  payload,
});
export const deletePaymentMethod = (paymentMethodId: string, callbacks: Callbacks<PaymentMethod[]> = {}) => ({
  type: types.DELETE_PAYMENT_METHOD.START,
  payload: { paymentMethodId },
  meta: metaOf(callbacks),
});
/** What the current shop refuses. */
export const setDisabledPaymentMethods = (paymentMethods: string[]) => ({
  type: types.SET_DISABLED_PAYMENT_METHODS,
  payload: { paymentMethods },
});

/** Opens the registration of a card; `completeAddTransaction` follows when the terminal has taken it. */
export const addCardPaymentMethod = (payload: Callbacks<Transaction>) => ({
  type: types.ADD_CARD_PAYMENT_METHOD.START,
  payload,
});
export const completeAddTransaction = (callbacks: Callbacks<PaymentMethod[]> = {}) => ({
  type: types.COMPLETE_ADD_TRANSACTION.START,
  meta: metaOf(callbacks),
});

/** Who gets the money for a product. */
export const getNetsMerchantId = (payload: { productId: string | null }, callbacks: Callbacks<Merchant>) => ({
  type: types.GET_NETS_MERCHANT_ID.START,
  payload,
  meta: metaOf(callbacks),
});
/** Opens a payment; the order that it pays for completes it. */
export const purchaseByTransactionId = (payload: Payment) => ({
  type: types.PURCHASE_BY_TRANSACTION_ID.START,
  payload,
});
export const completePayTransaction = () => ({ type: types.COMPLETE_PAY_TRANSACTION.START });
export const completePurchaseByTransactionId = (transactionId: string, callbacks: Callbacks = {}) => ({
  type: types.COMPLETE_PURCHASE_BY_TRANSACTION_ID.START,
  payload: { transactionId },
  meta: metaOf(callbacks),
});

export const getVerifoneWebViewParams = (method: string) => ({
  type: types.GET_VERIFONE_WEB_VIEW_PARAMS.START,
  payload: { method },
});
export const resetVerifoneWebViewParams = () => ({ type: types.RESET_VERIFONE_WEB_VIEW_PARAMS });
export const registerAfterPay = (payload: Record<string, unknown>, callbacks: Callbacks = {}) => ({
  type: types.REGISTER_AFTER_PAY.START,
  payload,
  meta: metaOf(callbacks),
});
export const registerEuroloan = (ssn: string) => ({ type: types.REGISTER_EUROLOAN.START, payload: { ssn } });
export const reportError = (message = '') => ({
  type: types.REPORT_PAYMENT_METHOD_ERROR.START,
  payload: { creationTime: Date.now(), error: true, message },
});

export const setReservation = (payload: unknown) => ({ type: types.SET_RESERVATION, payload });
export const getReservation = (id: string, callbacks: Callbacks = {}) => ({
  type: types.GET_RESERVATION.START,
  payload: { id },
  meta: metaOf(callbacks),
});
export const closeReservation = (id: string, callbacks: Callbacks = {}) => ({
  type: types.CLOSE_RESERVATION.START,
  payload: { id },
  meta: metaOf(callbacks),
});
/** The return link that a payment in another app waits for. */
export const setUrlListen = (payload: Record<string, unknown>, callbacks: Callbacks = {}) => ({
  type: types.SET_URL_LISTEN,
  payload,
  meta: metaOf(callbacks),
});
export const clearUrlListen = (callbacks: Callbacks = {}) => ({
  type: types.CLEAR_URL_LISTEN,
  meta: metaOf(callbacks),
});

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<
        | typeof selectPaymentMethod
        | typeof setDisabledPaymentMethods
        | typeof resetVerifoneWebViewParams
        | typeof setReservation
        | typeof setUrlListen
        | typeof clearUrlListen
      >,
      Worked<typeof getPaymentMethods, PaymentMethod[]>,
      Worked<typeof editPaymentMethod, PaymentMethod[]>,
      Worked<typeof deletePaymentMethod, PaymentMethod[]>,
      Worked<typeof completeAddTransaction, PaymentMethod[]>,
      Worked<typeof registerEuroloan, PaymentMethod[]>,
      Worked<typeof addCardPaymentMethod, Transaction>,
      Worked<typeof getNetsMerchantId, Merchant, { failure: object }>,
      Worked<typeof purchaseByTransactionId, Transaction, { request: { payload: Payment } }>,
      Worked<typeof completePayTransaction>,
      Worked<typeof completePurchaseByTransactionId>,
      Worked<typeof getVerifoneWebViewParams>,
      Worked<typeof registerAfterPay>,
      Worked<typeof reportError>,
      Worked<typeof getReservation>,
      Worked<typeof closeReservation> {}
}
