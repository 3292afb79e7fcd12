import { constants } from '@/core/helpers/constants';
import { round } from '@/core/helpers/round';
import { numberText } from '@/core/texts/numberText';

/** The payment services take whole cents; 100 × 19.99 is a little less than 1999. */
export const inCents = (amount: number) => Math.round(100 * round(amount));

/** A part of a cent counts as a whole one, but not the dust of binary fractions. */
export const inCentsUp = (amount: number) => Math.ceil(round(100 * amount, 4));

/** Compares the sum of the lines, before fee and discounts. */
export const reachesMinimum = (cartTotal: number, minOrderSum: number | null) =>
  minOrderSum === null || round(cartTotal) >= minOrderSum;

/** "12.50 €": an amount as the cart and the orders show it. */
export const priceText = (amount: number) =>
  `${numberText(round(amount), constants.priceToFixed)} ${constants.currencySymbol}`;
