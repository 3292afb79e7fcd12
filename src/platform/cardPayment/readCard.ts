export interface TypedCard {
  number: string;
  expiry: string;
  cvc: string;
}

/** What may be known of a card outside the terminal. */
export interface CardFacts {
  methodCode: 'nets-visa' | 'nets-master-card';
  last4: string;
  expiryMonth: number;
  expiryYear: number;
}

export type CardField = keyof TypedCard;

/** Each second digit from the right counts double, and the sum must end in 0. */
function hasCheckDigit(number: string) {
  const sum = [...number].reverse().reduce((total, digit, place) => {
    const value = Number(digit) * (place % 2 === 1 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}

/** The facts of the card, or the first field that can't be right. */
export function readCard({ number, expiry, cvc }: TypedCard, now = new Date()): CardFacts | CardField {
  const digits = number.replace(/\D/g, '');
  const methodCode = digits.startsWith('4')
    ? 'nets-visa'
    : /^[25]/.test(digits)
      ? 'nets-master-card'
      : undefined;
  if (!methodCode || digits.length !== 16 || !hasCheckDigit(digits)) return 'number';

  const [, month = '', year = ''] = /^\s*(\d{1,2})\s*\/\s*(?:20)?(\d{2})\s*$/.exec(expiry) ?? [];
  const [expiryMonth, expiryYear] = [Number(month), 2000 + Number(year)];
  const ended = new Date(expiryYear, expiryMonth, 1) <= now;
  if (expiryMonth < 1 || expiryMonth > 12 || ended) return 'expiry';

  if (!/^\d{3}$/.test(cvc)) return 'cvc';
  return { methodCode, last4: digits.slice(-4), expiryMonth, expiryYear };
}
