import cardValidator from 'card-validator';
import type { CardField, TypedCard } from '@/platform/cardPayment/readCard';
import type { EnteredCard } from '@/platform/cardTokeniser/contract';
import { digitsOf, formatNumber } from './cardNumber';

export const CARD_FIELDS: CardField[] = ['number', 'expiry', 'cvc'];
export const noCard: TypedCard = { number: '', expiry: '', cvc: '' };

const USUAL_LENGTH = 16;

/** The slash comes with the year's first digit, so that Backspace gets past it. No month begins with 2 to 9. */
function formatExpiry(typed: string) {
  const digits = digitsOf(typed.replace(/^([2-9]|1(?=\/))/, '0$1').replace(/\/20(\d\d)$/, '$1'));
  return digits.slice(0, 4).replace(/^(\d\d)(?=\d)/, '$1/');
}

const formats = {
  number: formatNumber,
  expiry: formatExpiry,
  cvc: (typed: string) => digitsOf(typed).slice(0, 3),
};

/** The card after a change of one field. Without its number nothing of it stays. */
export function withTyped(card: TypedCard, field: CardField, typed: string): TypedCard {
  const next = { ...card, [field]: formats[field](typed) };
  return card.number && !next.number ? noCard : next;
}

const checks = {
  number: (text: string) => cardValidator.number(text),
  // The package would read "12/2" as January 2022.
  expiry: (text: string) =>
    text.length < 'MM/YY'.length
      ? {
          isValid: false,
          isPotentiallyValid: cardValidator.expirationMonth(text.slice(0, 2)).isPotentiallyValid,
        }
      : { isValid: cardValidator.expirationDate(text).isValid, isPotentiallyValid: false },
  cvc: (text: string) => cardValidator.cvv(text),
};

export function statusOf(card: TypedCard, field: CardField) {
  const { isValid, isPotentiallyValid } = checks[field](card[field]);
  if (isValid) return 'valid';
  return isPotentiallyValid ? 'incomplete' : 'invalid';
}

export const isCardDataValid = (card: TypedCard) =>
  CARD_FIELDS.every(field => statusOf(card, field) === 'valid');

const isFilled = (card: TypedCard, field: CardField) =>
  field === 'number' ? digitsOf(card.number).length === USUAL_LENGTH : statusOf(card, field) === 'valid';

/** Where the keyboard's submit key leads from a field; nowhere when the others are filled. */
export const fieldAfterSubmit = (card: TypedCard, from: CardField) =>
  CARD_FIELDS.find(field => field !== from && !isFilled(card, field));

/** Where the focus goes by itself, once typing has filled a field. */
export function fieldAfterTyping(before: TypedCard, card: TypedCard, field: CardField) {
  const grown = card[field].length > before[field].length;
  if (!grown || !isFilled(card, field) || statusOf(card, field) === 'invalid') return undefined;
  return CARD_FIELDS[CARD_FIELDS.indexOf(field) + 1];
}

export function asEntered({ number, expiry, cvc }: TypedCard): EnteredCard {
  const [expMonth = '', expYear = ''] = expiry.split('/');
  return { cvc, expMonth, expYear, number };
}
