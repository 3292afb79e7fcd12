import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { submitOrderPayload } from '../rules/submitOrderPayload';
import { correctionsOf, selectIsSeatUnknown } from '../state/corrections';
import { changesBetween } from './changesBetween';
import { fixOrder, type FixedOrder } from './fixOrder';
import { askForPrice } from './priceParts';
import { failed, unconfirmed, type PurchaseFailure } from './PurchaseOutcome';
import { belowMinimum } from './questions';

/**
 * Asks the server for prices and goods before a payment, so that nobody pays for what would then be refused. Gives nothing
 * if the server will get the very order that the guest saw, for the same sum. Else the cart has been put right, and the
 * guest reads what has changed.
 *
 * `isInDoubt`: an earlier order that may have arrived has then spent what seemed to lower this one's price.
 */
export async function findChange(
  store: AppStore,
  order: FixedOrder,
  isInDoubt: boolean,
): Promise<PurchaseFailure | undefined> {
  const { getState, dispatch } = store;
  await askForPrice(store);
  if (fixOrder(getState()).sourceId !== order.sourceId) return failed();
  if (selectIsSeatUnknown(getState()))
    return failed({ title: texts.eventDataNotLoadTitle, description: texts.loadDataError });

  const { steps, told } = correctionsOf(getState());
  steps.forEach(step => dispatch(step));
  const now = fixOrder(getState());
  if (isSameOrder(order, now)) {
    const obstacle = belowMinimum(now);
    return obstacle && failed({ title: obstacle.title, description: obstacle.text });
  }
  if (isInDoubt && told.length === 0) return unconfirmed();
  const changes = now.cartTotal > 0 ? [...changesBetween(order, now), texts.checkNewSumText] : [];
  return failed({ title: texts.productInSeatMistakeTitle, description: [...told, ...changes].join(' ') });
}

function isSameOrder(order: FixedOrder, now: FixedOrder) {
  // The order goes where it was shown to go: a seat or a time that was only loaded since makes no other order.
  const { seatRoute, seatLevels, deliveryTimeId } = order.orderData;
  const shown = { seatRoute, seatLevels, ...(deliveryTimeId === null && { deliveryTimeId }) };
  const [was, is] = [order, now].map(({ orderData, price }) =>
    JSON.stringify([submitOrderPayload({ ...orderData, ...shown, trackingCode: 0 }), price]),
  );
  return was === is;
}
