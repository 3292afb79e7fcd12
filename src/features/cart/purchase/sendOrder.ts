import type { SubmitOrderPayload } from '@/api/records';
import type { AppStore } from '@/core/state/hooks';
import { setDiscountAccount } from '@/features/account/state/userActions';
import { clearSubmitError, setOrderInfo } from '@/features/orders/state/orderActions';
import { selectPurchaseResult, selectSubmitOrderError } from '@/features/orders/state/orderSelectors';
import { copyOrderedCart } from '../cartCopy/copyOrderedCart';
import type { OrderData } from '../rules/submitOrderPayload';
import { submitOrder } from '../state/cartActions';
import { lookUpOrder, type OrderReply } from './lookUpOrder';
import type { Unsettled } from './openUnsettledOrders';
import type { OrderPlan } from './planOrder';
import { askForPrice } from './priceParts';
import { failed, stopped, unconfirmed, type PurchaseOutcome } from './PurchaseOutcome';
import { selectOrderAnswer } from './purchaseSlice';
import { isPaidBy, withoutCharge, withoutTaken } from './UnsettledOrders';

/** Sends the order once, and finds out what became of it. */
export async function sendOrder(
  store: AppStore,
  unsettled: Unsettled,
  orderData: OrderData,
  { charge, trackingCode, mayHaveArrived, givenUp }: OrderPlan,
): Promise<PurchaseOutcome> {
  const { dispatch, getState } = store;
  const request = submitOrder({ ...orderData, transactionId: charge?.transactionId, trackingCode });
  const order = request.payload;

  // Before it leaves: the app may be gone when the answer comes.
  await unsettled.change(now => {
    const { inDoubt, charges } = charge ? withoutCharge(now, charge.transactionId) : now;
    return {
      inDoubt: [...inDoubt.filter(earlier => !givenUp.inDoubt.includes(earlier)), order],
      charges: [
        ...charges.filter(earlier => !givenUp.charges.includes(earlier)),
        ...(charge ? [charge] : []),
      ],
    };
  });
  if (!unsettled.guestIsHere()) return stopped;
  dispatch(clearSubmitError());
  await dispatch(request);
  if (!unsettled.guestIsHere()) return stopped;

  const answer = selectOrderAnswer(getState());
  if (answer === 'taken') {
    const result = selectPurchaseResult(getState());
    await settle(store, unsettled, order);
    return { type: 'ordered', result };
  }
  if (answer === 'refused') {
    const words = selectSubmitOrderError(getState());
    await unsettled.change(({ inDoubt, charges }) => ({
      // What was refused is this try. An earlier one may have arrived, and be the very reason.
      inDoubt: mayHaveArrived ? inDoubt : inDoubt.filter(other => other !== order),
      charges: charges.map(kept => (isPaidBy(order, kept) ? { ...kept, refusals: kept.refusals + 1 } : kept)),
    }));
    await askForPrice(store);
    return failed(words);
  }

  const found = await lookUpOrder(getState(), order);
  if (!unsettled.guestIsHere()) return stopped;
  if (found === 'missing') return failed();
  return found === 'unknown' ? unconfirmed() : takeFoundOrder(store, unsettled, order, found);
}

/** As if its answer had come. What is in the cart now can be meant for another seat or time, and then stays. */
export async function takeFoundOrder(
  store: AppStore,
  unsettled: Unsettled,
  order: SubmitOrderPayload,
  reply: OrderReply,
  keepsCart = false,
): Promise<PurchaseOutcome> {
  if (!unsettled.guestIsHere()) return stopped;
  const info = setOrderInfo(reply, order, keepsCart);
  store.dispatch({ ...info, analytics: true });
  if (info.orderInfo.discountAccount) store.dispatch(setDiscountAccount(info.orderInfo.discountAccount));
  await settle(store, unsettled, order);
  return { type: 'ordered', result: info.purchaseResult };
}

/** The copy first: after a reload in between, the order is found once more, and the paid cart doesn't return. */
async function settle(store: AppStore, unsettled: Unsettled, order: SubmitOrderPayload) {
  await copyOrderedCart(store, order);
  await unsettled.change(now => withoutTaken(now, order));
}
