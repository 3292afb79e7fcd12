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

/** An order that was sent or paid for, and that the server is not known to have taken. */
export type UnsettledOrder = {
  payload: SubmitOrderPayload;
  /** Nor has it refused it: it may have the order. */
  inDoubt: boolean;
  /** A free order has none. */
  charge?: CardCharge;
};

export type UnsettledOrders = { userId: string; orders: UnsettledOrder[] };
