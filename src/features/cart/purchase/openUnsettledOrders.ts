import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { storageSet } from '@/core/helpers/storage/storageSet';
import { watchSession } from '@/core/session/sessionNumber';
import type { AppStore } from '@/core/state/hooks';
import { getUserId } from '@/features/account/state/profileSelectors';
import { selectUnsettledOrders, setUnsettledOrders, type HeldOrders } from './purchaseSlice';
import { readUnsettledOrders } from './readUnsettledOrders';
import { nothingUnsettled, type UnsettledOrders } from './UnsettledOrders';

/**
 * The unsettled orders of the guest who is signed in now. The device keeps them over a reload; the store holds
 * them too, so that a full device costs nobody a second payment.
 */
export async function openUnsettledOrders({ getState, dispatch }: AppStore) {
  const userId = getUserId(getState());
  const guestIsHere = watchSession(getState);
  let known: HeldOrders = { userId, deviceWasRead: false, ...nothingUnsettled };
  const all = () => {
    const held = selectUnsettledOrders(getState());
    return held?.userId === userId ? held : known;
  };
  function hold(orders: HeldOrders) {
    known = orders;
    // Nothing of a guest who has signed out stays behind.
    if (guestIsHere()) dispatch(setUnsettledOrders(orders));
  }

  async function readDevice() {
    const kept = all().deviceWasRead ? undefined : await readUnsettledOrders(userId);
    const { inDoubt, charges, deviceWasRead } = all();
    // Another cart page can have been faster.
    if (!kept || deviceWasRead) return;
    hold({
      userId,
      deviceWasRead: true,
      inDoubt: [...kept.inDoubt, ...inDoubt],
      charges: [...kept.charges, ...charges],
    });
  }

  async function change(edit: (now: UnsettledOrders) => UnsettledOrders) {
    await readDevice();
    const { inDoubt, charges } = edit(all());
    hold({ ...all(), inDoubt, charges });
    // A record that can't be read just now isn't written over as if there were none.
    if (all().deviceWasRead && guestIsHere())
      await storageSet(asyncStorage.UNSETTLED_ORDERS, JSON.stringify({ userId, inDoubt, charges }));
  }
  // What was kept in the clear is sealed by this.
  if (!all().deviceWasRead) await change(kept => kept);

  return { guestIsHere, all, change };
}

export type Unsettled = Awaited<ReturnType<typeof openUnsettledOrders>>;
