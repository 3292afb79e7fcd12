import type { DeliveryAddress } from '@/api/records';
import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { storageSet } from '@/core/helpers/storage/storageSet';
import { types as appTypes } from '@/core/session/appActions';
import { inSession } from '@/core/session/sessionNumber';
import { call, put, read } from '@/core/state/workers/effects';
import { every, latest, type Watcher } from '@/core/state/workers/watch';
import { getUserId } from '@/features/account/state/profileSelectors';
import { storage } from '@/platform/storage/storage';
import { getDeliveryAddress } from '../state/billSelectors';
import { types } from '../state/billTypes';
import { setDeliveryAddress } from '../state/deliveryActions';

/** One address, under the id of the guest who saved it last. */
type Stored = Record<string, Partial<DeliveryAddress> | undefined> | null;

const readStored = (): Promise<Stored> =>
  storage
    .getItem(asyncStorage.DELIVERY_ADDRESS)
    .then(text => JSON.parse(text ?? 'null'))
    .catch(() => null);

/** The whole address: the action may hold only the field that changed. */
function* saveAddress() {
  const userId = yield* read(getUserId);
  const stored: Stored = { [userId]: yield* read(getDeliveryAddress) };
  if (userId) yield* call(storageSet, asyncStorage.DELIVERY_ADDRESS, JSON.stringify(stored));
}

function* restoreAddress() {
  const stored = yield* inSession(call(readStored));
  const address = stored?.[yield* read(getUserId)];
  if (address && typeof address === 'object') yield* put(setDeliveryAddress(address));
}

export const addressWorkers: Watcher[] = [
  latest(types.SET_DELIVERY_ADDRESS, saveAddress),
  every([appTypes.GET_START_DATA.SUCCESS, types.RESTORE_DELIVERY_ADDRESS], restoreAddress),
];
