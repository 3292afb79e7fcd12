import { inCents } from '@/core/helpers/money';
import { noop } from '@/core/helpers/noop';
import { withTimeout } from '@/core/requests/withTimeout';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { getCreditCards } from '@/features/payments/state/creditCardActions';
import { logError } from '@/platform/logError';
import { toast } from '@/platform/toast/toast';
import { selectCreditCards } from '../state/cartSelectors';
import type { FixedOrder } from './fixOrder';
import { canPayWith, onPayWithNets, type NetsResult } from './onPayWithNets';
import type { Unsettled } from './openUnsettledOrders';
import { failed, stopped, type PurchaseOutcome } from './PurchaseOutcome';
import { withoutCharge, type CardCharge } from './UnsettledOrders';

/** The guest doesn't wait longer for the list of cards. */
const PATIENCE = 2000;

/**
 * Gives the charge, or how the press ends without one. The payment is noted before the terminal can take it, and
 * stays noted unless it surely failed: after a lost answer or a reload the guest is asked before paying again.
 */
export async function payForOrder(
  store: AppStore,
  unsettled: Unsettled,
  { card, price, orderData }: FixedOrder,
): Promise<CardCharge | PurchaseOutcome> {
  if (!canPayWith(card)) return stopped;
  const chargeOf = (transactionId: string): CardCharge => ({
    transactionId,
    shopId: orderData.restrictions.shopId,
    cents: inCents(price),
    cardId: card.id,
    refusals: 0,
  });

  let noted = '';
  const result = await onPayWithNets(store, {
    card,
    price,
    firstProductId: orderData.productsInCart[0]?.id ?? '',
    beforeCharge(transactionId) {
      noted = transactionId;
      const note = { ...chargeOf(transactionId), unconfirmed: true };
      return unsettled.change(now => ({ ...now, charges: [...now.charges, note] }));
    },
  }).catch((error): NetsResult => {
    logError('Card payment', error);
    return { paid: false };
  });

  // This takes the note's place when the order is sent.
  if (result.paid) return chargeOf(result.transactionId);
  if (result.inDoubt)
    return failed({ title: texts.paymentUnconfirmedTitle, description: texts.paymentUnconfirmedText });
  await unsettled.change(now => withoutCharge(now, noted));
  const words = (await isRemoved(store, card.id)) ? undefined : result.message;
  toast.show(words || texts['ui_text.paymentCompleteError']);
  return stopped;
}

/** Asks for the cards: on another device the guest may have removed the one that was to pay. Another is selected then. */
async function isRemoved({ dispatch, getState }: AppStore, cardId: string) {
  await withTimeout(Promise.resolve(dispatch(getCreditCards())), PATIENCE, null).catch(noop);
  return !selectCreditCards(getState()).some(({ id }) => id === cardId);
}
