import type { SubmitOrderPayload } from '@/api/records';

/** Money that the terminal has taken, and what for. */
export type CardCharge = {
  transactionId: string;
  shopId: string | null;
  cents: number;
  cardId: string | undefined;
  /** How often the server has refused an order with it. */
  refusals: number;
  /** The terminal never said how it ended. The money may be gone, but it pays no order. */
  unconfirmed?: boolean;
};

/** What earlier presses have left open. */
export type UnsettledOrders = {
  /** Orders that the server has neither taken nor refused: it may have them. */
  inDoubt: SubmitOrderPayload[];
  /** Payments that no order is known to have used. */
  charges: CardCharge[];
};

export const nothingUnsettled: UnsettledOrders = { inDoubt: [], charges: [] };

export const isPaidBy = ({ transactionId }: SubmitOrderPayload, charge: CardCharge | undefined) =>
  !!charge && transactionId === charge.transactionId;

export const withoutCharge = (
  { inDoubt, charges }: UnsettledOrders,
  transactionId: string | undefined,
): UnsettledOrders => ({
  inDoubt,
  charges: charges.filter(charge => charge.transactionId !== transactionId),
});

/** The server has this order. Its payment is used, and with it every other try that it was to pay. */
export const withoutTaken = (now: UnsettledOrders, { trackingCode, transactionId }: SubmitOrderPayload) => ({
  ...withoutCharge(now, transactionId),
  inDoubt: now.inDoubt.filter(
    other => other.trackingCode !== trackingCode && (!transactionId || other.transactionId !== transactionId),
  ),
});
