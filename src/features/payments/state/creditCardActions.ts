import type { PaymentMethod } from '@/api/records';
import { path, serverUrl, type Path } from '@/core/requests/path';
import type { Made, Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import type { CardSettings } from './creditCardReducer';

const request = <Type extends string>(
  type: Type,
  method: 'GET' | 'POST' | 'PUT' | 'DELETE',
  address: Path,
  payload?: object,
) => ({
  type,
  url: serverUrl(path`/paymentmethods/${address}`),
  method,
  payload,
  isRSAA: true,
});

/** Takes the list that is there, or asks the server for it. */
export const getCreditCards = (creditCards?: PaymentMethod[] | null) =>
  creditCards
    ? { type: actionTypes.GET_CREDIT_CARDS, creditCards }
    : { type: actionTypes.GET_CREDIT_CARDS, url: serverUrl(path`/paymentmethods`), isRSAA: true };
export const selectCreditCard = (card: PaymentMethod) => ({ type: actionTypes.SELECT_CREDIT_CARD, card });

/** The card whose settings the guest opens. */
export const setCardData = (card: PaymentMethod) => ({ type: actionTypes.SET_CARD_DATA, card });
export const changeCardData = (value: unknown, param: keyof CardSettings) => ({
  type: actionTypes.CHANGE_CARD_DATA,
  value,
  param,
});
export const saveCardSettings = (card: CardSettings) =>
  request(actionTypes.SAVE_CARD_SETTINGS, 'PUT', path`${card.id ?? ''}`, { ...card });
export const removeCreditCard = (id: string) => ({
  ...request(actionTypes.REMOVE_CREDIT_CARD, 'DELETE', path`${id}`),
  cardId: id,
  analytics: true,
});

/** The card scanner. */
export const openCardIo = () => ({ type: actionTypes.OPEN_CARD_IO });
export const closeCardIo = () => ({ type: actionTypes.CLOSE_CARD_IO });
export const setStripePayment = (payment: { stripeInstance?: unknown; stripeSettings?: object }) => ({
  type: actionTypes.SET_STRIPE_PAYMENT,
  ...payment,
});

export const getVerifoneWebViewParams = (cardType: string) =>
  request(actionTypes.GET_VERIFONE_WEB_VIEW_PARAMS, 'GET', path`addccpostparameters/${cardType}`);
export const resetVerifoneWebViewParams = () => ({ type: actionTypes.RESET_VERIFONE_WEB_VIEW_PARAMS });
export const reportError = (message = '') =>
  request(actionTypes.REPORT_PAYMENT_METHOD_ERROR, 'POST', path`reporterror`, {
    creationTime: Date.now(),
    error: true,
    message,
  });

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<
        | typeof selectCreditCard
        | typeof setCardData
        | typeof changeCardData
        | typeof openCardIo
        | typeof closeCardIo
        | typeof setStripePayment
        | typeof resetVerifoneWebViewParams
      >,
      Requested<typeof getCreditCards, PaymentMethod[]>,
      Requested<typeof saveCardSettings, PaymentMethod[]>,
      Requested<typeof removeCreditCard, PaymentMethod[]>,
      Requested<typeof getVerifoneWebViewParams>,
      Requested<typeof reportError> {}
}
