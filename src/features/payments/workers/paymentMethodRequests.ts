import { getAppId } from '@/core/config/selectors';
import { inCents, inCentsUp } from '@/core/helpers/money';
import { apiRequest } from '@/core/requests/apiRequest';
import type { RequestParams } from '@/core/requests/fetchData';
import { path, inQuery } from '@/core/requests/path';
import type { ActionOf, ActionType } from '@/core/state/Actions';
import type { RootState } from '@/core/state/RootState';
import { getBillActualPrice, getSelectedCart, selectFirstProductId } from '../state/newerCartSelectors';
import type { Payment } from '../state/paymentMethodActions';
import { getTransactionId } from '../state/paymentMethodSelectors';
import type { types } from '../state/paymentMethodTypes';

type Build<Request extends { START: ActionType }> = (
  state: RootState,
  action: ActionOf<Request['START']>,
) => RequestParams;

const METHODS = path`/paymentmethods`;
const NETS = path`${METHODS}/netaxept`;
/** A credit check takes its time. */
const EUROLOAN_TIMEOUT = 60000;

export const list = (state: RootState) => apiRequest(state, 'GET', METHODS);
export const edit: Build<typeof types.EDIT_PAYMENT_METHOD> = (state, { payload }) =>
  apiRequest(state, 'PUT', path`${METHODS}/${payload.id}`, payload);
export const remove: Build<typeof types.DELETE_PAYMENT_METHOD> = (state, { payload }) =>
  apiRequest(state, 'DELETE', path`${METHODS}/${payload.paymentMethodId}`);

export const addCard = (state: RootState) =>
  apiRequest(state, 'POST', path`${NETS}/init/addcard${inQuery({ applicationId: getAppId(state) ?? '' })}`);
export const complete = (state: RootState, transactionId: string) =>
  apiRequest(state, 'POST', path`${NETS}/complete/${transactionId}`);
/** The transaction that is going on. */
export const completeCurrent = (state: RootState) => complete(state, getTransactionId(state));
export const merchant: Build<typeof types.GET_NETS_MERCHANT_ID> = (state, { payload }) =>
  apiRequest(state, 'POST', path`${NETS}/merchantforpayment`, payload);

/** A cart that the server keeps names the price itself. */
function priceAndProduct(state: RootState, { amount, productId }: Payment) {
  const cart = getSelectedCart(state);
  return cart
    ? { amount: inCentsUp(cart.totalPriceWithDiscounts), productId: cart.items?.[0]?.productId ?? '' }
    : {
        amount: inCents(amount || getBillActualPrice(state)),
        productId: productId ?? selectFirstProductId(state) ?? undefined,
      };
}

export const pay: Build<typeof types.PURCHASE_BY_TRANSACTION_ID> = (state, { payload }) =>
  apiRequest(state, 'POST', path`${NETS}/init/payment`, {
    paymentMethodId: payload.paymentMethodId,
    ...priceAndProduct(state, payload),
    ...(payload.isSwishEnabled ? { swish: true, orderId: payload.orderId } : {}),
  });

export const afterPay: Build<typeof types.REGISTER_AFTER_PAY> = (state, { payload }) =>
  apiRequest(state, 'POST', path`${METHODS}/afterpaydirect/init`, payload);
export const euroloan: Build<typeof types.REGISTER_EUROLOAN> = (state, { payload }) =>
  apiRequest(state, 'POST', path`${METHODS}/euroloan/init`, payload, { timeout: EUROLOAN_TIMEOUT });
export const verifoneParams: Build<typeof types.GET_VERIFONE_WEB_VIEW_PARAMS> = (state, { payload }) =>
  apiRequest(state, 'GET', path`${METHODS}/addccpostparameters/${payload.method}`);
export const report: Build<typeof types.REPORT_PAYMENT_METHOD_ERROR> = (state, { payload }) =>
  apiRequest(state, 'POST', path`${METHODS}/reporterror`, payload);
export const reservation: Build<typeof types.GET_RESERVATION> = (state, { payload }) =>
  apiRequest(state, 'GET', path`${METHODS}/reservation/${payload.id}`);
export const closeReservation: Build<typeof types.CLOSE_RESERVATION> = (state, { payload }) =>
  apiRequest(state, 'PUT', path`${METHODS}/reservation/${payload.id}/close`);
