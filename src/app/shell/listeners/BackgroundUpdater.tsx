import { refreshLists } from '@/app/shell/listeners/refreshLists';
import { config } from '@/core/config/config';
import { useInterval } from '@/core/helpers/time/useInterval';
import { resetTo, selectRoute } from '@/core/navigation/routerReducer';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { clearCart } from '@/features/cart/state/cartActions';
import { selectProductsSource } from '@/features/dataSource/state/featureSelectors';
import { setCurrentEvent } from '@/features/dataSource/state/mainReducer';
import { selectCurrentEvent, selectIsDataSource } from '@/features/dataSource/state/mainSelectors';
import { reloadProducts } from '@/features/dataSource/state/productsSource';
import { getMaxStatusTimestamp } from '@/features/orders/rules/getMaxStatusTimestamp';
import { fetchNewOrderStatuses } from '@/features/orders/state/orderActions';
import { selectActiveOrders } from '@/features/orders/state/orderSelectors';
import { resetAllLevels } from '@/features/seats/state/seatActions';
import { startPageRoute } from '../../navigation/UrlHandler';

/** Here the guest pays, or shows a code to the staff: people still queue when an event ends. */
const undisturbed: (string | undefined)[] = [
  'CartPage',
  'SiirtoPurchasing',
  'OrderDetailsPage',
  'TicketView',
  'MemberCardPage',
  'CouponPage',
  'StampCardDetailsPage',
];

/** Keeps fresh what no page asks for: the open orders, the lists, and whether the event still goes on. */
export function BackgroundUpdater() {
  const store = useAppStore();
  const { getState, dispatch } = store;
  const hasOrders = useAppSelector(state => selectActiveOrders(state).length > 0);
  const event = useAppSelector(selectCurrentEvent);
  const source = useAppSelector(selectProductsSource);

  const askForStatuses = () => {
    const since = getMaxStatusTimestamp(selectActiveOrders(getState()));
    if (since !== undefined) dispatch(fetchNewOrderStatuses(since));
  };

  const leaveEndedEvent = () => {
    const state = getState();
    if (!event || Number(event.endTime) >= Date.now()) return;
    // The next check looks again. A guest who shops elsewhere by now keeps the cart.
    if (!selectIsDataSource(state, 'EVENT', event.id)) return;
    if (undisturbed.includes(selectRoute(state)?.title)) return;
    refreshLists(state).forEach(action => dispatch(action));
    dispatch(clearCart());
    dispatch(resetAllLevels());
    // The start page is entered again at every return to it, when the current event is another one.
    let entered = false;
    const onEnter = () => {
      if (!entered) dispatch(setCurrentEvent(null));
      entered = true;
    };
    dispatch(resetTo({ ...startPageRoute(), onEnter }));
  };

  const refresh = () => {
    refreshLists(getState()).forEach(action => dispatch(action));
    reloadProducts(store, true);
  };

  useInterval(askForStatuses, config.updateActiveOrdersInterval, hasOrders);
  useInterval(leaveEndedEvent, config.checkEventOnEndInterval, typeof event?.endTime === 'number' && event);
  useInterval(refresh, config.updateDataInterval, source.id && source);
  return null;
}
