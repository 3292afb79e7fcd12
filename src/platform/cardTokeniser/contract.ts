/** Month and year have two digits each. */
export type EnteredCard = { number: string; expMonth: string; expYear: string; cvc: string };

/** The payment provider's client, which changes a card for a token that the platform accepts. */
export interface CardTokeniser {
  _createTokenWithCard(card: EnteredCard): Promise<Record<string, unknown>>;
}
