/*
 * Takes a cart from the press of its button to an outcome, and when the cart opens takes in
 * earlier orders that arrived after all. Both run under one guard, which keeps the current step in
 * the store and turns an exception into an outcome. A press confirms first, then looks up the
 * orders in doubt, and only then plans, pays and sends. Between these waits it stops once the
 * guest is no longer here.
 */
import type { SubmitOrderPayload } from '@/api/records';
import { blockPageWithShadow, unblockPageWithShadow } from '@/core/navigation/uiReducer';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { selectEmailVerified } from '@/features/account/state/profileSelectors';
import { DELIVERY_TYPES, sameDeliveryType } from '@/features/dataSource/rules/deliveryTypes';
import { getProductsSourceEntity } from '@/features/dataSource/state/productsSource';
import { refreshOrderStatus } from '@/features/orders/state/orderActions';
import { logError } from '@/platform/logError';
import { findChange } from './findChange';
import { findRecentOrder } from './findRecentOrder';
import { fixOrder, type FixedOrder } from './fixOrder';
import { lookUpOrders, type LookedUp } from './lookUpOrder';
import { canPayWith } from './onPayWithNets';
import { openUnsettledOrders, type Unsettled } from './openUnsettledOrders';
import { payForOrder } from './payForOrder';
import { isSameCart, planOrder } from './planOrder';
import { earlierOrderArrived, failed, stopped, unconfirmed, type PurchaseOutcome } from './PurchaseOutcome';
import { selectRunningPurchase, setPurchaseRunning, type PurchaseStep } from './purchaseSlice';
import { ask, belowMinimum, getConfirmationDialogByDeliveryType, tell } from './questions';
import { sendOrder, takeFoundOrder } from './sendOrder';
import { whereAndWhen } from './whereAndWhen';

type SetStep = (step: PurchaseStep) => void;

/** A press of the cart's button, from its checks to the order. It needs no page, and never rejects. */
export function purchaseCart(store: AppStore): Promise<PurchaseOutcome> {
  // Read once, before the first wait: the questions, the payment and the sending all get this same
  // order.
  const order = fixOrder(store.getState());
  return alone(store, order.sourceId, async setStep => {
    const obstacle = await confirm(store, order);
    if (obstacle) return obstacle;
    setStep('working');
    return payAndSend(store, order, setStep);
  });
}

/** When the cart opens: an order whose answer was lost may have arrived. The guest needn't wait for this. */
export async function recheckOrders(store: AppStore): Promise<PurchaseOutcome> {
  // Spares the lookup while a purchase runs. The guard checks once more, since a press may come
  // during the two waits below.
  if (selectRunningPurchase(store.getState())) return stopped;
  const unsettled = await openUnsettledOrders(store);
  const earlier = await lookUpOrders(store.getState(), unsettled.all().inDoubt);
  // A press in between has asked for itself.
  const found = earlier.found.filter(({ order }) => unsettled.all().inDoubt.includes(order));
  // Leaves before the guard, so the page isn't blocked when there is nothing to take.
  if (found.length === 0) return stopped;

  // Read after the lookup, because the cart may have changed during it.
  const cart = fixOrder(store.getState());
  return alone(store, cart.sourceId, setStep => {
    setStep('working');
    return takeEarlierOrders(store, unsettled, cart, { ...earlier, found });
  });
}

/** One purchase at a time; however it ends, the page is free after it. */
async function alone(
  { dispatch, getState }: AppStore,
  sourceId: string | null,
  run: (setStep: SetStep) => Promise<PurchaseOutcome>,
) {
  // Nothing is awaited between this check and the first setStep, so a second press finds the first
  // one running. It also returns before the try, and so can't end the first one's step.
  if (selectRunningPurchase(getState())) return stopped;
  // The shadow belongs to "working" alone: "asking" lifts it for a dialog, and null lifts it and
  // clears the running purchase.
  const setStep = (step: PurchaseStep | null) => {
    dispatch(setPurchaseRunning(step && { step, sourceId }));
    dispatch(step === 'working' ? blockPageWithShadow() : unblockPageWithShadow());
  };
  try {
    setStep('asking');
    // The await is needed: without it a rejection would pass by the catch, and the page would be
    // freed while the purchase still runs.
    return await run(setStep);
  } catch (error) {
    logError('Purchase', error);
    // The error may have come after the payment or the sending, so this can't claim that the order
    // failed.
    return unconfirmed();
  } finally {
    setStep(null);
  }
}

/** Gives nothing when the order may go on. */
async function confirm({ getState }: AppStore, order: FixedOrder): Promise<PurchaseOutcome | undefined> {
  const { orderData, card, price, sourceId } = order;
  const deliveryType = orderData.restrictions.deliveryCategory;

  if (orderData.productsInCart.length === 0) return stopped;
  if (!selectEmailVerified(getState())) return { type: 'needsVerifiedEmail' };
  // A price of 0 needs no card.
  if (price > 0 && !canPayWith(card)) {
    await tell({ title: texts.submitOrderDisabledTitle, text: texts.submitOrderDisabledText });
    return stopped;
  }
  const tooSmall = belowMinimum(order);
  if (tooSmall) {
    await tell(tooSmall);
    return stopped;
  }
  // Before the confirmation, whose text is built from the seat route.
  if (sameDeliveryType(deliveryType, DELIVERY_TYPES.SEAT) && orderData.seatRoute.length === 0) {
    return { type: 'needsSeat' };
  }
  if (!sourceId) return failed();
  // A cart without a delivery type goes on unasked, while one whose type has no dialog fails
  // below.
  if (!deliveryType) return undefined;

  const confirmation = getConfirmationDialogByDeliveryType(orderData);
  if (!confirmation) return failed();
  return (await ask(confirmation)) ? undefined : stopped;
}

async function payAndSend(store: AppStore, order: FixedOrder, setStep: SetStep): Promise<PurchaseOutcome> {
  const unsettled = await openUnsettledOrders(store);
  const earlier = await lookUpOrders(store.getState(), unsettled.all().inDoubt);
  if (!unsettled.guestIsHere()) return stopped;
  // Also where the cart has changed since: the guest took that order for lost, and may not want another.
  if (earlier.found.length > 0) return takeEarlierOrders(store, unsettled, order, earlier);

  // Found orders have returned above, so the plan only has to weigh those the server was silent
  // about.
  const plan = planOrder(order, unsettled.all(), earlier.unknown);
  if (plan.step === 'wait') return unconfirmed();
  // An earlier payment that fits skips both checks and leaves the two values undefined. Otherwise
  // they run side by side, for a free order too.
  const [change, recent] = plan.charge
    ? []
    : await Promise.all([
        findChange(store, order, earlier.unknown.length > 0),
        findRecentOrder(store, order),
      ]);
  if (!unsettled.guestIsHere()) return stopped;
  if (change) return change;
  // The guest finds it among the orders.
  if (recent) store.dispatch(refreshOrderStatus(null, recent));
  // Where both hold, one question is asked, the one about ordering again. The page is freed for it
  // and blocked again before any payment.
  if (recent || plan.step === 'payAgain') {
    setStep('asking');
    const title = recent ? texts.orderAgainQuestion : texts.payAgainQuestion;
    if (!(await ask({ title }))) return stopped;
    setStep('working');
  }
  if (plan.step === 'send') return sendOrder(store, unsettled, order.orderData, plan);
  const paid = await payForOrder(store, unsettled, order);
  // An outcome is told from a payment by its "type". The new payment joins the plan, whose
  // tracking code and given up records stay.
  return 'type' in paid ? paid : sendOrder(store, unsettled, order.orderData, { ...plan, charge: paid });
}

/** Thanks only for this cart: who has filled another one since must know that it isn't ordered. */
async function takeEarlierOrders(
  store: AppStore,
  unsettled: Unsettled,
  cart: FixedOrder,
  { found, unknown }: LookedUp,
): Promise<PurchaseOutcome> {
  const isThisCart = (earlier: SubmitOrderPayload) => isSameCart(cart, earlier);
  const isEmpty = cart.orderData.productsInCart.length === 0;
  const times = getProductsSourceEntity(store.getState())?.record.deliveryTimeOptions ?? [];
  // The answer unless the loop replaces it. If this very cart is still unknown it is unconfirmed,
  // else it tells where and when the found orders go.
  let outcome: PurchaseOutcome = unknown.some(isThisCart)
    ? unconfirmed()
    : earlierOrderArrived(found.map(({ order }) => whereAndWhen(order, times)).join(' '));
  for (const { order, reply } of found) {
    const isOther = !isThisCart(order);
    const ordered = await takeFoundOrder(store, unsettled, order, reply, isOther);
    // With cart A filled and only B found, the notice stays. With A found, or an empty cart, the
    // order's own result replaces it, and the last such one wins.
    if (!isOther || isEmpty) outcome = ordered;
  }
  return unsettled.guestIsHere() ? outcome : stopped;
}
