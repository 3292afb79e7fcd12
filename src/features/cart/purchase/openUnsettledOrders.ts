import { watchSession } from '@/core/session/sessionNumber';
import type { AppStore } from '@/core/state/hooks';
import { getUserId } from '@/features/account/state/profileSelectors';
import { takeTurns } from '@/platform/storage/takeTurns';
import { selectUnsettledOrders, setUnsettledOrders, type HeldOrders } from './purchaseSlice';
import { keepUnsettledOrders, readUnsettledOrders } from './readUnsettledOrders';
import { nothingUnsettled, type UnsettledOrders } from './UnsettledOrders';

/** So that each change sees all that was kept before it. */
const inTurn = takeTurns();

/**
 * The unsettled orders of the guest who is signed in now, as the device keeps them by now: another tab of the browser may
 * have changed them. The store holds them too, so that a full device costs nobody a second payment.
 */
export async function openUnsettledOrders({ getState, dispatch }: AppStore) {
  const userId = getUserId(getState());
  const guestIsHere = watchSession(getState);
  let known: HeldOrders = { userId, ...nothingUnsettled };
  const all = () => {
    const held = selectUnsettledOrders(getState());
    return held?.userId === userId ? held : known;
  };
  function hold(orders: UnsettledOrders) {
    known = { userId, ...orders };
    // Nothing of a guest who has signed out stays behind.
    if (guestIsHere()) dispatch(setUnsettledOrders(known));
  }

  const change = (edit: (now: UnsettledOrders) => UnsettledOrders) =>
    inTurn(async () => {
      const before = (await readUnsettledOrders(userId, all())) ?? all();
      const after = edit(before);
      hold(after);
      if (guestIsHere()) await keepUnsettledOrders(userId, before, after);
    });
  await change(now => now);

  return { guestIsHere, all, change };
}

export type Unsettled = Awaited<ReturnType<typeof openUnsettledOrders>>;
