import { useEffect } from 'react';
import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { useAppStore } from '@/core/state/hooks';
import { onStoredElsewhere } from '@/platform/otherTabs/otherTabs';
import { removePromoCode } from '../state/cartActions';
import { selectDiscountWaits, selectPromoCode } from '../state/cartSelectors';
import { keepCartCopy } from './keepCartCopy';
import { getVersionId } from './SyncedCart';

/** Stands once among the app's listeners and draws nothing. */
export function CartSynchronizer() {
  const store = useAppStore();
  useEffect(() => keepCartCopy(store), [store]);
  // Another tab of the browser has put the waiting discount into a cart, or taken it out.
  useEffect(
    () =>
      onStoredElsewhere(asyncStorage.WAITING_DISCOUNT, kept => {
        const state = store.getState();
        if (kept === null && selectDiscountWaits(state))
          store.dispatch(removePromoCode(selectPromoCode(state)));
      }),
    [store],
  );
  return null;
}

CartSynchronizer.getVersionId = getVersionId;
