import { config } from '@/core/config/config';
import type { RootState } from '@/core/state/RootState';
import { getUserFirstName, getUserLastName } from '@/features/account/state/profileSelectors';
import { REGISTER_CARD_ENCRYPTION_METHODS } from '@/features/payments/rules/registerCardEncryptionMethods';
import { selectStripeInstance } from '@/features/payments/state/creditCardSelectors';
import { cardEncryption } from '@/platform/cardEncryption/cardEncryption';
import type { CardTokeniser, EnteredCard } from '@/platform/cardTokeniser/contract';
import { brandOf } from './cardNumber';

export type EncryptionMethod = keyof typeof REGISTER_CARD_ENCRYPTION_METHODS;

const isTokeniser = (client: unknown): client is CardTokeniser =>
  typeof client === 'object' && client !== null && '_createTokenWithCard' in client;

const fullYear = (year: string) => `${Number(year) < 69 ? 20 : 19}${year}`;

async function getAdyenRegistrationPayload(state: RootState, card: EnteredCard) {
  const adyenTokenId = await cardEncryption.encrypt(
    `${getUserFirstName(state)} ${getUserLastName(state)}`,
    card.number,
    card.cvc,
    card.expMonth,
    fullYear(card.expYear),
    config.adyenEncryptionKey,
  );
  return { adyenTokenId, methodCode: `adyen-${brandOf(card.number)}` };
}

/** What the platform gets in place of the card; nothing without a client. Rejects when the provider refuses. */
export async function getEncryptionMethodPayload(
  state: RootState,
  method: EncryptionMethod | undefined,
  card: EnteredCard,
): Promise<Record<string, unknown> | undefined> {
  if (method === REGISTER_CARD_ENCRYPTION_METHODS.adyen) return getAdyenRegistrationPayload(state, card);
  if (method !== REGISTER_CARD_ENCRYPTION_METHODS.stripe) return {};
  const client = selectStripeInstance(state);
  return isTokeniser(client) ? client._createTokenWithCard(card) : undefined;
}
