import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { storageSet } from '@/core/helpers/storage/storageSet';
import type { AppStore } from '@/core/state/hooks';
import { watchSession } from '@/core/state/sessionNumber';
import { getUserId } from '@/features/account/state/userSelectors';
import { reportError } from '@/platform/reportError';
import { storage } from '@/platform/storage/storage';
import { selectUnsettledOrders, setUnsettledOrders } from './purchaseSlice';
import type { UnsettledOrder, UnsettledOrders } from './UnsettledOrder';

const KEY = asyncStorage.UNSETTLED_ORDERS;

async function readDevice(userId: string): Promise<UnsettledOrder[]> {
  try {
    const kept: UnsettledOrders | null = JSON.parse((await storage.getItem(KEY)) ?? 'null');
    return kept?.userId === userId ? kept.orders.filter(order => Array.isArray(order.payload.items)) : [];
  } catch (error) {
    reportError('Unsettled orders', error);
    return [];
  }
}

/**
 * The unsettled orders of the guest who is signed in now. The device keeps them over a reload; the store holds
 * them too, so that a full device costs nobody a second payment.
 */
export async function openUnsettledOrders({ getState, dispatch }: AppStore) {
  const userId = getUserId(getState());
  const guestIsHere = watchSession(getState);
  const held = () => {
    const unsettled = selectUnsettledOrders(getState());
    return unsettled?.userId === userId ? unsettled.orders : undefined;
  };
  let known = held() ?? (await readDevice(userId));
  const all = () => held() ?? known;

  async function set(orders: UnsettledOrder[]) {
    known = orders.filter(order => order.inDoubt || order.charge);
    // Nothing of a guest who has signed out stays behind.
    if (!guestIsHere()) return;
    dispatch(setUnsettledOrders(userId, known));
    await storageSet(KEY, JSON.stringify({ userId, orders: known } satisfies UnsettledOrders));
  }
  const without = ({ payload }: UnsettledOrder) =>
    all().filter(other => other.payload.trackingCode !== payload.trackingCode);

  return {
    guestIsHere,
    all,
    set,
    update: (order: UnsettledOrder) => set([...without(order), order]),
    remove: (order: UnsettledOrder) => set(without(order)),
  };
}

export type Unsettled = Awaited<ReturnType<typeof openUnsettledOrders>>;
