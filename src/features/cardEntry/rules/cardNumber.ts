export const CC_TYPES = {
  americanExpress: 'american-express',
  visa: 'visa',
  masterCard: 'master-card',
} as const;

export type CardBrand = (typeof CC_TYPES)[keyof typeof CC_TYPES];

/** Only these two brands get past `isRefusedNumber`. */
export const brandOf = (number: string): CardBrand =>
  number.startsWith('4') ? CC_TYPES.visa : CC_TYPES.masterCard;

/** Visa's 4, and Mastercard's 2221 to 2720 and 50 to 55. */
const acceptedPrefix = /^(4|222[1-9]|22[3-9]|2[3-6]|27[01]|2720|5[0-5])/;

export const _validateCardNumber = (number: string) => acceptedPrefix.test(number);

/** The longest prefix has four digits: a shorter number may still become a good one. */
export const isRefusedNumber = (number: string) => number.length >= 4 && !_validateCardNumber(number);

export const digitsOf = (text: string) => text.replace(/\D/g, '');

const LONGEST_NUMBER = 19;

export const formatNumber = (typed: string) =>
  digitsOf(typed)
    .slice(0, LONGEST_NUMBER)
    .replace(/(\d{4})(?=\d)/g, '$1 ');
