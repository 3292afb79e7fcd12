import { is, List } from 'immutable';
import type { PaymentMethod } from '@/api/records';
import { types as appTypes } from '@/core/session/appActions';
import type { ActionOf } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf } from '@/core/state/maps/MapOf';
import { setFields } from '@/core/state/maps/setFields';
import type { Handlers } from '@/core/state/slice';
import { types as paymentTypes } from '@/features/payments/state/paymentMethodTypes';
import { chooseCard } from '../rules/chooseCard';
import type { Cart } from './CartFields';

type Card = Partial<PaymentMethod>;

export function selectCard(cart: Cart, card: Card | null | undefined): Cart {
  const selected = mapOf<Card>({ ...card });
  return is(selected, cart.get('selectedCreditCard')) ? cart : cart.set('selectedCreditCard', selected);
}

/** A new list of the guest's cards, wherever it comes from. */
function _processCreditCards(cart: Cart, cards: PaymentMethod[] | null | undefined): Cart {
  if (!Array.isArray(cards)) return cart;
  const refusedMethods = [
    ...cart.get('restrictions').get('disabledPaymentMethods'),
    ...cart.get('refusedByNewerCart'),
  ];
  const card = chooseCard(cards, refusedMethods, cart.get('selectedCreditCard').get('id'));
  return selectCard(cart.set('creditCards', List(cards)), card);
}

/**
 * Selects the given card, else leaves the selected one. If the shop refuses it: the first that it accepts.
 * None is selected after a shop that refused them all: then it chooses as from a new list.
 */
export function acceptCard(cart: Cart, refusedMethods: string[] = [], given?: PaymentMethod): Cart {
  const accepts = (methodCode?: string) => !refusedMethods.includes(methodCode ?? '');
  const card: Card = given ?? cart.get('selectedCreditCard').toObject();
  if (!card.id) return selectCard(cart, chooseCard(cart.get('creditCards').toArray(), refusedMethods));
  if (accepts(card.methodCode)) return selectCard(cart, card);
  return selectCard(
    cart,
    cart.get('creditCards').find(({ methodCode }) => accepts(methodCode)),
  );
}

/** The newer slice keeps the same cards: what changes one changes the other. */
const takeResponse = (cart: Cart, { response }: { response: PaymentMethod[] | null }) =>
  _processCreditCards(cart, response);

const listRequest = (loading: boolean, success: boolean, error: boolean) => ({
  getCreditCardsLoading: loading,
  getCreditCardsSuccess: success,
  getCreditCardsError: error,
});

const registration = (registering: boolean, success: boolean, fail: boolean, response: unknown = null) => ({
  stripeRegistering: registering,
  stripeRegisterSuccess: success,
  stripeRegisterFail: fail,
  stripeRegisterResponse: response,
});

const ssnFailed = (cart: Cart, { error }: ActionOf<'SEND_SSN_FAILURE' | 'SEND_SSN_ERROR_FAILURE'>) =>
  setFields(cart, { ssnSent: false, ssnError: error });
const eurolanFailed = (
  cart: Cart,
  { error }: ActionOf<'SEND_EUROLAN_FAILURE' | 'SEND_EUROLAN_ERROR_FAILURE'>,
) => setFields(cart, { eurolanSent: false, eurolanError: error });

export const cardHandlers: Handlers<Cart> = {
  [actionTypes.GET_CREDIT_CARDS]: (cart, { creditCards }) => _processCreditCards(cart, creditCards),
  [actionTypes.GET_CREDIT_CARDS_REQUEST]: cart => setFields(cart, listRequest(true, false, false)),
  [actionTypes.GET_CREDIT_CARDS_SUCCESS]: (cart, { serverResponse }) =>
    setFields(_processCreditCards(cart, serverResponse), listRequest(false, true, false)),
  [actionTypes.GET_CREDIT_CARDS_FAILURE]: cart => setFields(cart, listRequest(false, false, true)),

  [actionTypes.SELECT_CREDIT_CARD]: (cart, { card }) => {
    const cards = cart.get('creditCards');
    return selectCard(cart, cards.find(({ id }) => id === card?.id) ?? cards.first());
  },
  [actionTypes.FILTER_SELECTED_CREDIT_CARD]: (cart, { disabledPaymentMethods, selectedCreditCard }) =>
    acceptCard(cart, disabledPaymentMethods, selectedCreditCard),

  // Without a list the cards may be another guest's.
  [appTypes.GET_START_DATA.SUCCESS]: (cart, { response }) =>
    _processCreditCards(cart, response?.paymentMethods ?? []),
  [paymentTypes.GET_PAYMENT_METHODS.SUCCESS]: takeResponse,
  [paymentTypes.EDIT_PAYMENT_METHOD.SUCCESS]: takeResponse,
  [paymentTypes.DELETE_PAYMENT_METHOD.SUCCESS]: takeResponse,
  [paymentTypes.REGISTER_EUROLOAN.SUCCESS]: takeResponse,
  [paymentTypes.COMPLETE_ADD_TRANSACTION.SUCCESS]: takeResponse,
  // Both carts are paid for with the card that is selected here.
  [paymentTypes.SET_DISABLED_PAYMENT_METHODS]: (cart, { payload }) =>
    cart.set('refusedByNewerCart', payload.paymentMethods),
  [paymentTypes.SELECT_PAYMENT_METHOD]: (cart, { paymentMethod }) => selectCard(cart, paymentMethod),

  [actionTypes.REGISTER_STRIPE_CARD_REQUEST]: cart => setFields(cart, registration(true, false, false)),
  [actionTypes.REGISTER_STRIPE_CARD_SUCCESS]: (cart, { serverResponse }) =>
    setFields(cart, {
      ...registration(false, true, false, serverResponse),
      methodCode: serverResponse?.methodCode ?? null,
      methodId: serverResponse?.id ?? null,
      methodTitle: serverResponse?.methodTitle ?? null,
    }),
  [actionTypes.REGISTER_STRIPE_CARD_FAILURE]: cart => setFields(cart, registration(false, false, true)),

  [actionTypes.SEND_SSN_REQUEST]: cart => setFields(cart, { ssnSent: true, ssnError: null }),
  [actionTypes.SEND_SSN_SUCCESS]: (cart, { serverResponse }) =>
    _processCreditCards(cart, serverResponse).set('ssnSent', false),
  [actionTypes.SEND_SSN_ERROR_FAILURE]: ssnFailed,
  [actionTypes.SEND_SSN_FAILURE]: ssnFailed,
  [actionTypes.SEND_EUROLAN_REQUEST]: cart => setFields(cart, { eurolanSent: true, eurolanError: null }),
  [actionTypes.SEND_EUROLAN_SUCCESS]: (cart, { serverResponse }) =>
    _processCreditCards(cart, serverResponse).set('eurolanSent', false),
  [actionTypes.SEND_EUROLAN_ERROR_FAILURE]: eurolanFailed,
  [actionTypes.SEND_EUROLAN_FAILURE]: eurolanFailed,
};
