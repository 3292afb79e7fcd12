/*
 * The browser fires `storage` only in the other tabs, so a tab's own writes stay silent here.
 */
import type { OnStoredElsewhere } from './contract';

export const onStoredElsewhere: OnStoredElsewhere = (key, listener) => {
  const onStorage = (event: StorageEvent) => {
    if (event.key === key) listener(event.newValue);
  };
  window.addEventListener('storage', onStorage);
  return () => window.removeEventListener('storage', onStorage);
};
