import { constants } from '@/core/helpers/constants';

/** "13.50 €" */
export const priceText = (amount: number) => `${amount.toFixed(2)} ${constants.currencySymbol}`;
