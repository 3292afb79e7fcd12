import { is, Map } from 'immutable';
import { createSelector } from 'reselect';
import type { AppMiddleware } from '@/core/state/middleware';
import { selectPaymentMethod } from '@/features/payments/state/paymentMethodActions';
import { selectSelectedPaymentMethod } from '@/features/payments/state/paymentMethodSelectors';
import { selectSelectedCreditCard } from './cartSelectors';

/** Compares only when one of the two is another record than before. */
const selectIsBehind = createSelector(
  [selectSelectedCreditCard, selectSelectedPaymentMethod],
  (card, method) => !is(Map({ ...card }), Map({ ...method })),
);

/**
 * The cart's card, `cartReducer.selectedCreditCard`, is the one that its button shows and charges. The newer way to an
 * order charges `paymentMethods.selectedPaymentMethod`. Both slices take every list of the guest's cards and each
 * selection made for a payment. But only the cart knows what its shop accepts, so it chooses, and many actions make it
 * do so. After any of them the other one follows.
 */
export const selectedCardMirror: AppMiddleware =
  ({ getState, dispatch }) =>
  next =>
  action => {
    const result = next(action);
    if (selectIsBehind(getState())) dispatch(selectPaymentMethod(selectSelectedCreditCard(getState())));
    return result;
  };
