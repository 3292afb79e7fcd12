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

/** "stripe-master-card" is "cc-mastercard" in the icon set of the cards. */
export const getPaymentMethodListItemIconName = (methodCode: string) =>
  `cc-${methodCode.replace(/^.*stripe-/, '').replace('-', '')}`;

/** The same for a stored card, which may be the card terminal's: "nets-master-card". */
export const getNameOfIcon = (methodCode: string) =>
  getPaymentMethodListItemIconName(methodCode.replace(/^.*nets-/, ''));

const STORED_CARD_CODES = { netsVisa: 'nets-visa', netsMasterCard: 'nets-master-card' };

/** Whether the card terminal keeps this method: the only ones that it can charge. */
export const isStoredCard = ({ methodCode }: { methodCode: string }) =>
  Object.values(STORED_CARD_CODES).includes(methodCode);
