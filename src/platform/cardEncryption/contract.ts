/** The payment provider's encryption of a card on the device. */
export interface CardEncryption {
  /** Gives a text that only the provider can read. The month has two digits, the year four. */
  encrypt(
    holderName: string,
    number: string,
    cvc: string,
    expiryMonth: string,
    expiryYear: string,
    publicKey: string,
  ): Promise<string>;
}
