/**
 * Turns amounts into text with two decimals and a currency sign.
 */
export const EUR_CODE = 'EUR';
export const NOK_CODE = 'NOK';
export const SEK_CODE = 'SEK';
export const DKK_CODE = 'DKK';

const currencyCodeSymbolMap: Record<string, string> = {
  [EUR_CODE]: '€',
  [NOK_CODE]: 'kr',
  [SEK_CODE]: 'kr',
  [DKK_CODE]: 'kr',
};

/**
 * A code without a symbol here is shown as it is.
 */
export const getCurrencySymbol = (code?: string) => (code ? (currencyCodeSymbolMap[code] ?? code) : '');

/**
 * The epsilon lifts halves that binary fractions store too low: 1.005 gives 1.01, not 1.
 */
export const roundToDecimals = (value: number) => Math.round((value + Number.EPSILON) * 100) / 100;

/** "1 234.50 €": thousands are set apart by a narrow space that doesn't break. */
export function formatMoney(amount: number, currencyCode?: string, separator = '.') {
  // 1234.5 splits into "1234" and "5", which is later padded to "50".
  const [whole = '', cents = ''] = String(roundToDecimals(amount)).split('.');
  const number = whole.replace(/\B(?=(\d{3})+$)/g, '\u202f') + separator + cents.padEnd(2, '0');
  return currencyCode ? `${number} ${getCurrencySymbol(currencyCode)}` : number;
}
