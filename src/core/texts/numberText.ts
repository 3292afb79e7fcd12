import { texts } from './texts';

/** "12.50", with the app's decimal point. */
export const numberText = (value: number, digits: number) =>
  value.toFixed(digits).replace('.', texts.decimalPoint);
