import { readCard, type TypedCard } from './readCard';

/** "demo:visa:4242:12:2039": all that the stand-ins let out of a card. No real provider takes it. */
export function standInToken(typed: TypedCard) {
  const card = readCard(typed);
  if (typeof card === 'string') throw new Error(`The card's ${card} can't be right`);
  const brand = card.methodCode.replace('nets-', '');
  return ['demo', brand, card.last4, card.expiryMonth, card.expiryYear].join(':');
}
