import { useRef } from 'react';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { useReloadProducts } from '@/features/dataSource/hooks/useReloadProducts';
import { selectProductsError, selectProductsLoading } from '@/features/dataSource/state/featureSelectors';
import { submitSeat } from '../state/seatActions';
import { selectSeatSubmitted } from '../state/seatSelectors';

/** Saves the seat. What is on sale depends on it, so the page is left only when the products for it have come. */
export function useSeatSubmit(page: ScreenProps<'SeatSelectPage'>) {
  const { getState, dispatch } = useAppStore();
  const loadProducts = useReloadProducts();
  /** A load from before the seat is under way: its answer must neither count as ours nor come after it. */
  const waitsForTurn = useRef(false);
  /** The opener may load products itself, and isn't told again when those come. */
  const handedOver = useRef(false);

  useStoreChange(selectProductsLoading, loading => {
    if (loading) return;
    if (waitsForTurn.current) {
      waitsForTurn.current = false;
      return loadProducts();
    }
    const state = getState();
    if (handedOver.current || !isOnTop(page) || selectProductsError(state) || !selectSeatSubmitted(state))
      return;
    handedOver.current = true;
    (page.route.onSubmit ?? page.navigator.pop)();
  });

  return () => {
    handedOver.current = false;
    dispatch(submitSeat());
    waitsForTurn.current = selectProductsLoading(getState());
    if (!waitsForTurn.current) loadProducts();
  };
}
