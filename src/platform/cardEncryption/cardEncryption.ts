import { standInToken } from '../cardPayment/standInToken';
import type { CardEncryption } from './contract';

/** Stands in for the provider's module, and encrypts nothing: its text holds no secret. */
export const cardEncryption: CardEncryption = {
  encrypt: async (_holderName, number, cvc, month, year) =>
    standInToken({ number, cvc, expiry: `${month}/${year}` }),
};
