import { useState } from 'react';
import { constants } from '@/core/helpers/constants';
import { storageSet } from '@/core/helpers/storage/storageSet';
import { useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { selectCartLines, selectCartRestrictions } from '@/features/cart/state/cartSelectors';
import { selectLastPickupPoint, setLastPickupPoint } from '@/features/cart/state/productsReducer';

/** Remembers the shop that the guest buys from, and gives the one that was remembered when the page opened. */
export function useLastPickupPoint() {
  const { getState, dispatch } = useAppStore();
  const [atOpening] = useState(() => selectLastPickupPoint(getState()));

  useStoreChange(selectCartLines, lines => {
    const { shopId } = selectCartRestrictions(getState());
    if (!lines.length || !shopId) return;
    dispatch(setLastPickupPoint(shopId));
    void storageSet(constants.asyncStorageKeys.lastPickupPoint, shopId);
  });
  return atOpening;
}
