import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { atTodaysPrice } from '../rules/atTodaysPrice';
import { priceOf, type PriceInput } from '../rules/priceOf';
import { submitOrderPayload } from '../rules/submitOrderPayload';
import { correctionsOf, selectIsSeatUnknown } from '../state/corrections';
import { fixOrder, type FixedOrder } from './fixOrder';
import { askForPrice, priceParts } from './priceParts';
import { failed, unconfirmed, type PurchaseFailure } from './PurchaseOutcome';
import { belowMinimum } from './questions';

/**
 * Nobody pays for what would then be refused. Gives nothing if the server will get the very order that the guest saw, for
 * the same sum. Else the cart has been put right, and the guest reads what has changed.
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
  // These two may have been loaded since, and mean no other order.
  const { seatLevels, deliveryTimeId } = order.orderData;
  const late = { seatLevels, ...(deliveryTimeId === null && { deliveryTimeId }) };
  const [was, is] = [order, now].map(({ orderData, price }) =>
    JSON.stringify([submitOrderPayload({ ...orderData, ...late, trackingCode: 0 }), price]),
  );
  return was === is;
}

/** By their names on the cart page. */
function changesBetween(
  { orderData: was, madeOf }: FixedOrder,
  { orderData: is, madeOf: newest }: FixedOrder,
) {
  const repriced = is.productsInCart.filter(line => atTodaysPrice(line, was.productsInCart) !== line);
  const { cartTotal, products, deliveryType, ...others } = newest;
  const before = { ...madeOf, cartTotal, products, deliveryType };
  const makesDifference = (part: Partial<PriceInput>) =>
    priceOf({ ...before, ...part }).price !== priceOf(before).price;
  const isCodeLost = was.promoCode !== is.promoCode;

  const names = [
    ...repriced.map(({ name }) => name),
    ...(Object.keys(others) as (keyof typeof others)[])
      .filter(
        part => !(isCodeLost && part === 'promoCodeDiscount') && makesDifference({ [part]: others[part] }),
      )
      .map(part => priceParts[part].nameOf(newest)),
    ...(was.restrictions.deliveryCategory !== is.restrictions.deliveryCategory ? [texts.toimitus] : []),
    ...(was.pickupPoint !== is.pickupPoint ? [texts.nouto] : []),
    ...(was.deliveryTimeId !== is.deliveryTimeId ? [texts.delivery] : []),
    ...(was.creditCard?.id !== is.creditCard?.id ? [texts.paymentCards] : []),
  ];
  return [
    ...(isCodeLost ? [texts.promoCodeEndedText] : []),
    ...(names.length > 0 ? [`${texts.changedText}${[...new Set(names)].join(', ')}.`] : []),
  ];
}
