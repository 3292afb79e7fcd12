/** The ways in which a card can be registered without the terminal. */
export const REGISTER_CARD_ENCRYPTION_METHODS = {
  stripe: 'stripe',
  adyen: 'adyen',
  verifone: 'verifone',
} as const;
