import type { PaymentMethod } from '@/api/records';
import { lostAnswerMiddleware } from '@/core/requests/lostAnswer';
import { path } from '@/core/requests/path';
import { actionTypes } from '@/core/state/actionTypes';
import { getCreditCards, removeCreditCard } from './creditCardActions';

/** A card that the server no longer has is removed, whether or not its answer arrived: it can't be removed again. */
export const lostCardAnswer = lostAnswerMiddleware(actionTypes.REMOVE_CREDIT_CARD_FAILURE, {
  path: path`/paymentmethods`,
  take: (cards: PaymentMethod[]) => getCreditCards(cards),
  successIn: (cards, { cardId }) =>
    cards.some(({ id }) => id === cardId)
      ? undefined
      : {
          ...removeCreditCard(cardId),
          type: actionTypes.REMOVE_CREDIT_CARD_SUCCESS,
          serverResponse: cards,
        },
});
