import { useAppStore } from '@/core/state/hooks';
import { reloadProducts } from '../state/productsSource';

/** Asks anew for the shops and products of the event or venue that the guest is shopping at. */
export function useReloadProducts() {
  const store = useAppStore();
  return () => void reloadProducts(store);
}
