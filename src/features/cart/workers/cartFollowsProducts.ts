import { actionTypes } from '@/core/state/actionTypes';
import { put, read } from '@/core/state/workers/effects';
import { latest, type Watcher } from '@/core/state/workers/watch';
import { texts } from '@/core/texts/texts';
import { selectProducts } from '@/features/dataSource/state/featureSelectors';
import { showAlert } from '@/platform/alert/alert';
import { selectRunningPurchase, setPurchaseRunning } from '../purchase/purchaseSlice';
import { removeFromCart, takePrices } from '../state/cartActions';
import { selectUndeliverable } from '../state/undeliverable';

/** The cart is what its place sells now: at today's prices, and without what isn't brought to the guest's seat. */
function* followProducts() {
  const state = yield* read();
  // Nothing changes under a guest who pays. The end of the purchase comes here again.
  if (selectRunningPurchase(state)) return;

  yield* put(takePrices(selectProducts(state)));
  const undeliverable = selectUndeliverable(state) ?? [];
  for (const line of undeliverable) {
    for (let piece = 0; piece < line.count; piece++) yield* put(removeFromCart(line));
  }
  if (undeliverable.length > 0) showAlert(texts.productInSeatMistakeTitle, texts.productInSeatMistakeText);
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
