/*
 * Turns the card that a guest typed in at a registration into one of the guest's payment methods,
 * with the first one as the default.
 */
import type { PaymentMethod } from '../../src/api/records';
import { newId, type Demo } from './Demo';
import type { Guest } from './guests';
import type { Transaction } from './transactions';

/** Gives the guest a card. Its code ends with its brand: "nets-visa". */
export function addCard(demo: Demo, guest: Guest, { last4, ...card }: NonNullable<Transaction['card']>) {
  // The check is case-sensitive: "nets-visa" gives Visa, and a code with another ending gives
  // Mastercard.
  const methodName = card.methodCode.endsWith('visa') ? 'Visa' : 'Mastercard';
  const added: PaymentMethod = {
    id: newId(demo, 'kortti'),
    ...card,
    methodName,
    title: `${methodName} •••• ${last4}`,
    cardName: '',
    default: guest.paymentMethods.length === 0,
  };
  guest.paymentMethods.push(added);
  return added;
}
