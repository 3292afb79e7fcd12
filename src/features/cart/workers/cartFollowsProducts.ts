import { actionTypes } from '@/core/state/actionTypes';
import { put, read } from '@/core/state/workers/effects';
import { latest, type Watcher } from '@/core/state/workers/watch';
import { texts } from '@/core/texts/texts';
import { showAlert } from '@/platform/alert/alert';
import { selectRunningPurchase, setPurchaseRunning } from '../purchase/purchaseSlice';
import { correctionsOf } from '../state/corrections';

/** The cart is what its place sells now. */
function* followProducts() {
  const state = yield* read();
  // Nothing changes under a guest who pays. The end of the purchase comes here again.
  if (selectRunningPurchase(state)) return;

  const { steps, told } = correctionsOf(state);
  for (const step of steps) yield* put(step);
  if (told.length > 0) showAlert(texts.productInSeatMistakeTitle, told.join(' '));
}

export const cartFollowsProducts: Watcher[] = [
  latest(
    [
      actionTypes.LOAD_PRODUCTS_DATA_SUCCESS,
      actionTypes.SET_EVENT_PRODUCTS_SUCCESS,
      actionTypes.SET_EVENT_PRODUCTS,
      actionTypes.SYNCHRONIOZE_CART,
      setPurchaseRunning(null).type,
    ],
    followProducts,
  ),
];
