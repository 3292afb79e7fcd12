import type { SubmitOrderPayload } from '@/api/records';
import { inCents } from '@/core/helpers/money';
import { isOrderOf } from '../rules/isOrderOf';
import type { FixedOrder } from './fixOrder';
import { isPaidBy, type CardCharge, type UnsettledOrders } from './UnsettledOrders';

/** After so many refusals the server may have voided the payment. */
const MOST_REFUSALS = 2;

/**
 * - "wait": the server has yet to say what became of an earlier order.
 * - "send": nothing has to be paid, or it has been.
 * - "pay": at the terminal, then send.
 * - "payAgain": the same, if the guest agrees. They have paid before and got no order for it.
 */
export type NextStep = 'wait' | 'send' | 'pay' | 'payAgain';

export type OrderPlan = {
  step: NextStep;
  /** An earlier payment, which pays this order. */
  charge?: CardCharge;
  /** That of an earlier try of this cart: whichever the server takes, it is one order. */
  trackingCode?: SubmitOrderPayload['trackingCode'];
  /** The server may have that earlier try already. */
  mayHaveArrived: boolean;
  /** Of the earlier tries, what no longer counts once this order goes out. */
  givenUp: UnsettledOrders;
};

/** As the guest has chosen now. Only what goes to a seat depends on the one where the guest sits. */
const goesThere = (
  { delivery, deliveryTimeId }: SubmitOrderPayload,
  { orderData: { seatRoute, deliveryTimeId: chosen }, timesOnOffer }: FixedOrder,
) =>
  (delivery.type !== 'seat' || delivery.seat?.levelValues.join() === seatRoute.join()) &&
  // A time that is over gives way to another by itself: the guest has chosen nothing else.
  (!deliveryTimeId || deliveryTimeId === chosen || !timesOnOffer.includes(deliveryTimeId));

/** Whether an earlier order was this very cart. */
export const isSameCart = (cart: FixedOrder, earlier: SubmitOrderPayload) =>
  goesThere(earlier, cart) &&
  isOrderOf(earlier, {
    sourceId: cart.sourceId,
    shopId: cart.orderData.restrictions.shopId,
    lines: cart.orderData.productsInCart,
  });

/** The server takes a payment for what it was made for. */
const canPay = ({ orderData, card, price }: FixedOrder, charge: CardCharge) =>
  charge.shopId === orderData.restrictions.shopId &&
  charge.cents === inCents(price) &&
  charge.cardId === card?.id &&
  !charge.unconfirmed &&
  charge.refusals < MOST_REFUSALS;

/**
 * What earlier tries mean for this order. The server has none of them, as far as it has answered: it said nothing of
 * those in `unknown`.
 */
export function planOrder(
  order: FixedOrder,
  { inDoubt, charges }: UnsettledOrders,
  unknown: SubmitOrderPayload[],
): OrderPlan {
  const charge = charges.find(kept => canPay(order, kept));
  const sameCart = inDoubt.find(earlier => isSameCart(order, earlier));

  // Where the server is silent about an earlier order, it may have taken that one: this one would then be its double,
  // or lack the payment or the promo code. Only the same cart with the same payment is one order, however often it is sent.
  const isRepeated = (earlier: SubmitOrderPayload) => isSameCart(order, earlier) && isPaidBy(earlier, charge);
  const sharesWith = (earlier: SubmitOrderPayload) =>
    isSameCart(order, earlier) ||
    isPaidBy(earlier, charge) ||
    (!!earlier.promoCode && earlier.promoCode === order.orderData.promoCode);

  function nextStep(): NextStep {
    if (unknown.some(earlier => sharesWith(earlier) && !isRepeated(earlier))) return 'wait';
    if (order.price <= 0 || charge) return 'send';
    return charges.length > 0 ? 'payAgain' : 'pay';
  }
  const step = nextStep();

  // Who pays again leaves the earlier payments to the server, which releases them.
  const givenUpCharges = step === 'payAgain' ? charges : [];
  // An order that the server hasn't got can still arrive, and use its payment.
  const canArrive = (earlier: SubmitOrderPayload) =>
    unknown.includes(earlier) ||
    charges.some(kept => isPaidBy(earlier, kept) && !givenUpCharges.includes(kept));

  return {
    step,
    charge,
    trackingCode: sameCart?.trackingCode,
    mayHaveArrived: !!sameCart && unknown.includes(sameCart),
    givenUp: {
      inDoubt: inDoubt.filter(earlier => earlier === sameCart || !canArrive(earlier)),
      charges: givenUpCharges,
    },
  };
}
