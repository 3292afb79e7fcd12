/** The methods that aren't cards. A card's code is its service and brand: "nets-visa". */
export const PAYMENT_METHODS = {
  afterpaydirect: 'afterpaydirect',
  afterpay: 'afterpay',
  mobilepay: 'mobilepay',
  euroloan: 'euroloan',
  applepay: 'applepay',
  nordeasiirto: 'nordeasiirto',
  vipps: 'vipps',
  verifone: 'verifone',
} as const;

/** "nets-master-card" is "cc-mastercard" in the icon set of the cards. */
export const getNameOfIcon = (methodCode: string) =>
  `cc-${methodCode.replace(/^.*(stripe|nets)-/, '').replace('-', '')}`;
