import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { deviceRecords } from '@/core/helpers/storage/deviceRecords';
import { watchSession } from '@/core/session/sessionNumber';
import type { AppStore } from '@/core/state/hooks';
import type { RootState } from '@/core/state/RootState';
import { getUserId, selectUserProfile } from '@/features/account/state/profileSelectors';
import { logError } from '@/platform/logError';
import { takeTurns } from '@/platform/storage/takeTurns';
import { isNewMembership } from '../rules/isNewMembership';
import { restorePurchase, type PurchaseInDoubt } from './membershipActions';
import { selectPurchaseInDoubt } from './membershipSelectors';

const DAY = 24 * 60 * 60 * 1000;

const records = deviceRecords<PurchaseInDoubt, { purchase?: PurchaseInDoubt | null }>(
  asyncStorage.UNSETTLED_MEMBERSHIP,
  ({ purchase }) => (purchase ? [purchase] : []),
);

/** So that nothing is read that is about to be replaced. */
const takeTurn = takeTurns();
const inTurn = (task: () => Promise<void>) =>
  takeTurn(task).catch(error => logError('Membership in doubt', error));

/**
 * The app may be gone when the answer comes: the device keeps the purchase in doubt, sealed. `ended` is one that no
 * longer is. What another tab of the browser has bought stays.
 */
export function keepPurchase(state: RootState, ended?: PurchaseInDoubt) {
  const userId = getUserId(state);
  const now = selectPurchaseInDoubt(state);
  const code = (now ?? ended)?.payload.trackingCode;
  return inTurn(async () => {
    const kept = await records.read(userId, now ? [now] : []);
    const before = kept.filter(({ payload }) => payload.trackingCode === code);
    await records.change(userId, before, now ? [now] : []);
  });
}

/** Brings back a purchase that an earlier run of the app, or another tab, has left in doubt. */
export function openKeptPurchase({ getState, dispatch }: AppStore) {
  const userId = getUserId(getState());
  const guestIsHere = watchSession(getState);
  return inTurn(async () => {
    const known = selectPurchaseInDoubt(getState());
    const kept = await records.read(userId, known ? [known] : []);
    // By the next day the guest has seen it. Whoever then renews it must not be thanked for the first time.
    const inDoubt = kept.filter(
      purchase =>
        purchase === known ||
        Date.now() - purchase.payload.creationTime <= DAY ||
        !isNewMembership(selectUserProfile(getState()).membership, purchase.heldBefore),
    );
    if (selectPurchaseInDoubt(getState()) !== known || !guestIsHere()) return;
    dispatch(restorePurchase(inDoubt[0] ?? null));
    await records.change(userId, kept, inDoubt);
  });
}
