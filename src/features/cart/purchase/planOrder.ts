import type { SubmitOrderPayload } from '@/api/records';
import { inCents } from '@/core/helpers/money';
import { isOrderOf } from '../rules/isOrderOf';
import type { FixedOrder } from './fixOrder';
import type { CardCharge, UnsettledOrder } from './UnsettledOrder';

/** After so many refusals the server may have voided the payment. */
const MOST_REFUSALS = 2;

export type OrderPlan = {
  /** Sending anything could make a second order. */
  mustWait: boolean;
  /** A payment that is there already, and pays this order. */
  charge?: CardCharge;
  /** The guest has paid before, got no order for it, and would now pay again. */
  paysAgain: boolean;
  /** Where the server may yet take an earlier try, this one has the same code. */
  trackingCode?: SubmitOrderPayload['trackingCode'];
  /** The server didn't say whether it has that earlier try. */
  mayHaveArrived: boolean;
  /** The unsettled orders that stay beside this one, once it goes out. */
  others: UnsettledOrder[];
};

/**
 * What earlier tries mean for this order. None of `unsettled` was found on the server; of those in `unknown`
 * it didn't say whether it has them.
 */
export function planOrder(
  { orderData, sourceId, card, price }: FixedOrder,
  unsettled: UnsettledOrder[],
  unknown: UnsettledOrder[],
): OrderPlan {
  const { shopId } = orderData.restrictions;
  const hasSameLines = ({ payload }: UnsettledOrder) =>
    isOrderOf(payload, { sourceId, shopId, lines: orderData.productsInCart });
  const paid = unsettled.find(
    ({ charge }) =>
      charge?.shopId === shopId &&
      charge.cents === inCents(price) &&
      charge.cardId === card?.id &&
      !charge.unconfirmed &&
      charge.refusals < MOST_REFUSALS,
  );
  const earlierTry = paid ?? unsettled.find(order => order.inDoubt && hasSameLines(order));
  const paysAnew = price > 0 && !paid;

  return {
    // A transaction pays one order however often it is sent; nothing else is safe to send twice.
    mustWait: unknown.some(order => (order === paid) !== hasSameLines(order)),
    charge: paid?.charge,
    paysAgain: paysAnew && unsettled.some(order => order.charge),
    trackingCode: earlierTry?.inDoubt ? earlierTry.payload.trackingCode : undefined,
    mayHaveArrived: !!earlierTry && unknown.includes(earlierTry),
    others: unsettled
      .filter(order => order !== earlierTry)
      .map(order => ({
        payload: order.payload,
        inDoubt: unknown.includes(order) || (order.inDoubt && !!order.charge && !paysAnew),
        // Who pays again gives the earlier payment up: it is the server's to release.
        charge: paysAnew ? undefined : order.charge,
      })),
  };
}
