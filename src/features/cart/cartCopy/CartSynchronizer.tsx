import { useEffect } from 'react';
import { useAppStore } from '@/core/state/hooks';
import { keepCartCopy } from './keepCartCopy';
import { getVersionId } from './SyncedCart';

/** Stands once among the app's listeners and draws nothing. */
export function CartSynchronizer() {
  const store = useAppStore();
  useEffect(() => keepCartCopy(store), [store]);
  return null;
}

CartSynchronizer.getVersionId = getVersionId;
