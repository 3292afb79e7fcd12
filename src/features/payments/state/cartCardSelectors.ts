import { createSelector } from 'reselect';
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import { statusOfFlags } from '@/core/state/outcomes/requestStatus';
import type { RootState } from '@/core/state/RootState';
import { isStoredCard } from '../rules/paymentMethodCodes';

/* What the card pages ask of the cart, whose slice keeps the list that they show. */
const field = fieldsOf('cartReducer');

export const selectStoredCards = createSelector([field('creditCards')], methods =>
  methods.filter(isStoredCard),
);

export const selectCardListStatus = (state: RootState) =>
  statusOfFlags(
    field('getCreditCardsLoading')(state),
    field('getCreditCardsSuccess')(state),
    field('getCreditCardsError')(state),
  );

/** The method codes that the cart's shop doesn't take. */
export const selectRefusedMethods = (state: RootState) => field('restrictions')(state).disabledPaymentMethods;

/** The id of the card that was last registered without the terminal, once the server has told all of it. */
export const selectEnteredCardId = (state: RootState) =>
  field('methodCode')(state) && field('methodTitle')(state) ? field('methodId')(state) : null;

/** Of every kind, not only those that have a row. */
export const selectMethodCount = (state: RootState) => field('creditCards')(state).length;

export const selectCardEntryStatus = (state: RootState) =>
  statusOfFlags(
    field('stripeRegistering')(state),
    field('stripeRegisterSuccess')(state),
    field('stripeRegisterFail')(state),
  );
export const selectCardEntryReply = field('stripeRegisterResponse');
