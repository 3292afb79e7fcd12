import { standInToken } from '../cardPayment/standInToken';
import type { CardTokeniser } from './contract';

/** Stands in for the provider's client; `setStripePayment` hands it to the card entry page. */
export const cardTokeniser: CardTokeniser = {
  _createTokenWithCard: async ({ number, cvc, expMonth, expYear }) => ({
    tokenId: standInToken({ number, cvc, expiry: `${expMonth}/${expYear}` }),
  }),
};
