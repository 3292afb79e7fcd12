import { inSession } from '@/core/session/sessionNumber';
import { actionTypes } from '@/core/state/actionTypes';
import { call, put, read } from '@/core/state/workers/effects';
import { latest, type Watcher } from '@/core/state/workers/watch';
import { texts } from '@/core/texts/texts';
import { getUserId } from '@/features/account/state/profileSelectors';
import { showAlert } from '@/platform/alert/alert';
import { fixOrder } from '../purchase/fixOrder';
import { isSameCart } from '../purchase/planOrder';
import { selectRunningPurchase, selectUnsettledOrders, setPurchaseRunning } from '../purchase/purchaseSlice';
import { readUnsettledOrders } from '../purchase/readUnsettledOrders';
import { nothingUnsettled } from '../purchase/UnsettledOrders';
import { correctionsOf } from '../state/corrections';

/** After a restart the products can be here before the store knows what the device has kept. */
function* readOrdersInDoubt() {
  const state = yield* read();
  const known = selectUnsettledOrders(state) ?? nothingUnsettled;
  const kept = yield* inSession(call(readUnsettledOrders, getUserId(state), known));
  return kept?.inDoubt;
}

/** The cart is what its place sells now. */
function* followProducts() {
  if (correctionsOf(yield* read()).told.length > 0) {
    // An order whose answer was lost can have taken the last pieces itself. It has to know its cart again.
    const inDoubt = yield* readOrdersInDoubt();
    const cart = fixOrder(yield* read());
    if (!inDoubt || inDoubt.some(order => isSameCart(cart, order))) return;
  }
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
