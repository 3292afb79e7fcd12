/*
 * Turns alerts into promises that a purchase can await, and words its questions. The builders only
 * return texts, or undefined when there is nothing to say, and the caller passes those on to be
 * shown.
 */
import { priceText, reachesMinimum } from '@/core/helpers/money';
import { texts } from '@/core/texts/texts';
import { DELIVERY_TYPES } from '@/features/dataSource/rules/deliveryTypes';
import { getSeatRoute } from '@/features/seats/rules/getSeatRoute';
import { showAlert } from '@/platform/alert/alert';
import type { OrderData } from '../rules/submitOrderPayload';
import type { FixedOrder } from './fixOrder';

type Words = { title: string; text?: string };

/** Only a button ends these: the second half of a double press lands beside the alert, and would close it. */
const mustBeAnswered = { cancelable: false };

/**
 * Resolves once the button is pressed, so the caller's next step waits until the guest has read
 * it.
 */
export const tell = ({ title, text }: Words) =>
  new Promise<void>(resolve =>
    showAlert(title, text, [{ text: texts.okText, onPress: resolve }], mustBeAnswered),
  );

/**
 * Cancel gives false and OK gives true. A refusal is thus a plain answer, not a rejection to
 * catch.
 */
export const ask = ({ title, text }: Words) =>
  new Promise<boolean>(resolve =>
    showAlert(
      title,
      text,
      [
        { text: texts.cancel, style: 'cancel', onPress: () => resolve(false) },
        { text: texts.ok, onPress: () => resolve(true) },
      ],
      mustBeAnswered,
    ),
  );

/** Nothing for a cart that is worth enough. */
export const belowMinimum = ({ cartTotal, minOrderSum }: Pick<FixedOrder, 'cartTotal' | 'minOrderSum'>) =>
  minOrderSum && !reachesMinimum(cartTotal, minOrderSum)
    ? { title: texts.errorOrderSumTitle, text: texts.errorOrderSumText + priceText(minOrderSum) }
    : undefined;

/** Nothing for a way of delivery that the cart doesn't know. */
export function getConfirmationDialogByDeliveryType(order: OrderData): Words | undefined {
  // Upper case makes "seat" and "SEAT" the same. A missing category stays undefined and ends in
  // the default.
  switch (order.restrictions.deliveryCategory?.toUpperCase()) {
    case DELIVERY_TYPES.SEAT:
      return {
        title: texts.seatSubmitTitle,
        text: texts.seatSubmitTextStart + getSeatRoute(order.seatRoute) + texts.seatSubmitTextEnd,
      };
    case DELIVERY_TYPES.PICKUP:
      // Without a pickup point the filter drops it, so no stray space is left before the question
      // mark.
      return {
        title: texts.pickupSubmitTitle,
        text: `${[texts.pickupSubmitText, order.pickupPoint].filter(Boolean).join(' ')}?`,
      };
    case DELIVERY_TYPES.VIRTUAL:
      return { title: texts.digitalDeliverySubmitTitle, text: texts.digitalDeliverySubmitText };
    default:
      return undefined;
  }
}
