import type { PaymentMethod } from '@/api/records';

/**
 * The card that pays, out of a new list: still the chosen one while the list holds it and the shop accepts
 * it, else the guest's default card, else the first that the shop accepts.
 */
export function chooseCard(cards: PaymentMethod[], refusedMethods: string[], chosenId?: string | null) {
  const accepted = cards.filter(card => !refusedMethods.includes(card.methodCode));
  return (
    accepted.find(card => card.id === chosenId) ?? accepted.find(card => card.default) ?? accepted[0] ?? null
  );
}
