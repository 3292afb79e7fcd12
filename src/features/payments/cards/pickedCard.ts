import type { PaymentMethod } from '@/api/records';
import { storageSet } from '@/core/helpers/storage/storageSet';
import { storage } from '@/platform/storage/storage';

/** Where the device keeps the card that the guest picked last. */
const PICKED_CARD = 'selectedCreditCard';

export const keepPickedCard = (card: Partial<PaymentMethod>) => storageSet(PICKED_CARD, JSON.stringify(card));

export const readPickedCardId = (): Promise<string | undefined> =>
  storage
    .getItem(PICKED_CARD)
    .then(text => JSON.parse(text ?? 'null')?.id)
    .catch(() => undefined);

/** By its id: the card may have got another name since it was picked. */
export async function forgetPickedCard(id: string) {
  if ((await readPickedCardId()) === id) await storage.removeItem(PICKED_CARD).catch(() => undefined);
}
