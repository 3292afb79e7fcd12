import { is, Map } from 'immutable';
import { actionTypes } from '@/core/state/actionTypes';
import type { ActionOf } from '@/core/state/Actions';
import { put, read } from '@/core/state/workers/effects';
import { every, type Watcher } from '@/core/state/workers/watch';
import { getCreditCards } from '@/features/payments/state/creditCardActions';
import { selectSelectedCreditCard } from '../state/cartSelectors';
import { selectPaymentMethod } from '@/features/payments/state/paymentMethodActions';
import { selectSelectedPaymentMethod } from '@/features/payments/state/paymentMethodSelectors';

/**
 * The cart's button shows `cartReducer.selectedCreditCard`, and `paymentMethods.selectedPaymentMethod` is charged.
 * Both slices take every list of the guest's cards and each selection made for a payment. But only the cart knows
 * what its shop accepts, so it chooses, and many actions make it do so. After any of them the other one follows.
 */
function* followCart() {
  const shown = yield* read(selectSelectedCreditCard);
  const charged = yield* read(selectSelectedPaymentMethod);
  if (!is(Map({ ...shown }), Map({ ...charged }))) yield* put(selectPaymentMethod(shown));
}

/** The guest may have left the card's page, which would take the list, before the answer came. */
function* takeList({
  serverResponse,
}: ActionOf<'REMOVE_CREDIT_CARD_SUCCESS' | 'SAVE_CARD_SETTINGS_SUCCESS'>) {
  if (Array.isArray(serverResponse)) yield* put(getCreditCards(serverResponse));
}

export const selectedCardMirror: Watcher[] = [
  every('*', followCart),
  every([actionTypes.REMOVE_CREDIT_CARD_SUCCESS, actionTypes.SAVE_CARD_SETTINGS_SUCCESS], takeList),
];
