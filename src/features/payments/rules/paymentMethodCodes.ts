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

const STORED_CARD_CODES = ['nets-visa', 'nets-master-card'];

/** Whether the card terminal keeps this method: the only ones that it can charge. */
export const isStoredCard = ({ methodCode }: { methodCode: string }) =>
  STORED_CARD_CODES.includes(methodCode);
