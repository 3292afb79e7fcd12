import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { storageSet } from '@/core/helpers/storage/storageSet';
import { watchSession } from '@/core/session/sessionNumber';
import type { AppStore } from '@/core/state/hooks';
import type { RootState } from '@/core/state/RootState';
import { getUserId, selectUserProfile } from '@/features/account/state/profileSelectors';
import { logError } from '@/platform/logError';
import { storage } from '@/platform/storage/storage';
import { isNewMembership } from '../rules/isNewMembership';
import { restorePurchase, type PurchaseInDoubt } from './membershipActions';
import { selectPurchaseInDoubt } from './membershipSelectors';

const DAY = 24 * 60 * 60 * 1000;

/** The app may be gone when the answer comes: the device keeps the purchase in doubt, sealed. */
export async function keepPurchase(state: RootState) {
  const purchase = selectPurchaseInDoubt(state);
  if (purchase === undefined) return;
  await storageSet(asyncStorage.UNSETTLED_MEMBERSHIP, JSON.stringify({ userId: getUserId(state), purchase }));
}

async function readPurchase(userId: string): Promise<PurchaseInDoubt | null> {
  const text = await storage.getItem(asyncStorage.UNSETTLED_MEMBERSHIP);
  const kept: { userId?: string; purchase?: PurchaseInDoubt | null } = text ? JSON.parse(text) : {};
  return kept.userId === userId ? (kept.purchase ?? null) : null;
}

/** Brings back a purchase that an earlier run of the app has left in doubt. */
export async function openKeptPurchase({ getState, dispatch }: AppStore) {
  const isKnown = () => selectPurchaseInDoubt(getState()) !== undefined;
  if (isKnown()) return;
  const guestIsHere = watchSession(getState);
  try {
    const kept = await readPurchase(getUserId(getState()));
    if (isKnown() || !guestIsHere()) return;
    // By the next day the guest has seen it. Whoever then renews it must not be thanked for the first time.
    const isSeen =
      kept &&
      Date.now() - kept.payload.creationTime > DAY &&
      isNewMembership(selectUserProfile(getState()).membership, kept.heldBefore);
    dispatch(restorePurchase(isSeen ? null : kept));
  } catch (error) {
    logError('Membership in doubt', error);
  }
}
