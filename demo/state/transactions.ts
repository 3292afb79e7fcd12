import { newId, type Demo } from './Demo';
import type { Guest } from './guests';

/**
 * One visit to the card terminal: opened by the app, authorised (or failed) by the guest at the terminal,
 * used once by an order or by a card registration.
 */
export type Transaction = {
  id: string;
  guestId: string;
  kind: 'payment' | 'registration';
  state: 'opened' | 'authorised' | 'failed' | 'used';
  /** Of a payment. */
  paymentMethodId?: string;
  /** Of a payment, in cents. */
  amount?: number;
  /** Of a registration: the card that the guest typed in. */
  card?: { methodCode: string; last4: string; expiryMonth: number; expiryYear: number };
  /** The order or the card that it became. */
  becameId?: string;
};

export function openTransaction(
  demo: Demo,
  guest: Guest,
  origin: string,
  details: Pick<Transaction, 'kind' | 'paymentMethodId' | 'amount'>,
) {
  const transaction: Transaction = {
    id: newId(demo, 'maksu'),
    guestId: guest.profile.id,
    state: 'opened',
    ...details,
  };
  demo.transactions.push(transaction);
  const terminal = `${origin}/terminal/${transaction.id}`;
  return {
    transactionId: transaction.id,
    redirectSuccess: `${terminal}/success`,
    redirectError: `${terminal}/error`,
  };
}

export const findTransaction = (demo: Demo, guest: Guest, id: string | undefined) =>
  demo.transactions.find(transaction => transaction.id === id && transaction.guestId === guest.profile.id);
