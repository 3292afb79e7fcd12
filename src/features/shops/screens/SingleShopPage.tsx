import { useLayoutEffect } from 'react';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppStore } from '@/core/state/hooks';
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import { clearCart } from '@/features/cart/state/cartActions';
import { loadProductsData } from '@/features/dataSource/state/featureActions';
import { selectCurrentEvent } from '@/features/dataSource/state/mainSelectors';
import {
  loadSeatsData,
  restoreUserSeatToEvent,
  storeUserSeatToEvent,
} from '@/features/seats/state/seatActions';
import { ShopPager } from '../components/pager/ShopPager';
import { SAMPLE_EVENT_ID, sampleShop } from './sampleShop';

// The events build on the shops, so their own selector can't be had here.
const selectEvents = fieldsOf('eventsReducer')('allEvents');

/** The pager over a built-in sample shop. Where the server doesn't list its event, the shop is empty. */
export function SingleShopPage({ route }: ScreenProps<'SingleShopPage'>) {
  const { getState, dispatch } = useAppStore();
  const isRedrawn = Boolean(route.languageChange);

  useLayoutEffect(() => {
    const state = getState();
    const isListed = selectEvents(state).some(({ id }) => id === SAMPLE_EVENT_ID);
    if (isRedrawn || !isListed) return;

    const current = selectCurrentEvent(state);
    if (current) dispatch(storeUserSeatToEvent(current.id, SAMPLE_EVENT_ID));
    dispatch(clearCart());
    dispatch(restoreUserSeatToEvent(SAMPLE_EVENT_ID));
    dispatch(loadProductsData(SAMPLE_EVENT_ID));
    dispatch(loadSeatsData(SAMPLE_EVENT_ID));
  }, [isRedrawn, getState, dispatch]);

  return <ShopPager shops={[sampleShop]} first={sampleShop} />;
}
