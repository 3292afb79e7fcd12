import type { SubmitOrderReply } from '@/api/records';
import { joined } from '@/core/helpers/joined';
import { texts } from '@/core/texts/texts';

export type PurchaseFailure = { type: 'failed'; title: string; description: string };

/** How a press of the cart's button ends. After "stopped" there is nothing left to tell or to do. */
export type PurchaseOutcome =
  | { type: 'ordered'; result: SubmitOrderReply | null }
  | { type: 'stopped' | 'needsVerifiedEmail' | 'needsSeat' }
  | PurchaseFailure;

export const stopped: PurchaseOutcome = { type: 'stopped' };

/** There is no order of this cart. */
export const failed = (words: Partial<Omit<PurchaseFailure, 'type'>> | null = null): PurchaseFailure => ({
  type: 'failed',
  title: words?.title ?? texts.orderSubmitErrorTitle,
  description: words?.description ?? texts.orderSubmitError,
});

/** There may be one. */
export const unconfirmed = () =>
  failed({ title: texts.orderUnconfirmedTitle, description: texts.orderUnconfirmedText });

/** The server has an order, but not of this cart. It may be on its way to another place. */
export const earlierOrderArrived = (whereAndWhen: string) =>
  failed({
    title: texts.earlierOrderTitle,
    description: joined(' ', whereAndWhen, texts.earlierOrderText),
  });
