import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { EventRecord, OrderRecord, ProductRecord, ShopRecord, VenueRecord } from '@/api/records';
import { startupOverrides } from '@/app/start/startupOverrides';
import { PRODUCT_SOURCE_ENTITY } from '@/core/helpers/featureTypes';
import { _navPages } from '@/core/navigation/_navPages';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { routerReducer, setRoute } from '@/core/navigation/routerReducer';
import { actionTypes } from '@/core/state/actionTypes';
import type { AppMiddleware } from '@/core/state/middleware';
import { selectorsMiddleware } from '@/core/state/selectorsMiddleware';
import { answer, testStore } from '@/core/state/testStore';
import { addToCart } from '@/features/cart/state/cartActions';
import { cartReducer } from '@/features/cart/state/cartReducer';
import { loadProductsData } from '@/features/dataSource/state/featureActions';
import { featureReducer } from '@/features/dataSource/state/featureReducer';
import { mainReducer, setCurrentEvent, setDataSourceInstance } from '@/features/dataSource/state/mainReducer';
import { setEvents, setEventsFilterBy } from '@/features/events/state/eventsActions';
import { eventsReducer } from '@/features/events/state/eventsReducer';
import { PushNotificationProcessor } from '@/features/notifications/components/PushNotificationProcessor';
import { PushNotificationService } from '@/features/notifications/service/PushNotificationService';
import { getUserActiveOrders } from '@/features/orders/state/orderActions';
import { orderReducer } from '@/features/orders/state/orderReducer';
import { selectActiveOrders } from '@/features/orders/state/orderSelectors';
import { seatReducer } from '@/features/seats/state/seatReducer';
import { venuesReducer } from '@/features/venues/state/venuesReducer';
import { BackgroundUpdater } from './BackgroundUpdater';

const MINUTE = 60_000;
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

/** The requests that went out since the last look. */
let sent: string[];
let serverNews: object[];
const server: AppMiddleware = () => next => action => {
  if (!('url' in action) || !action.url || 'serverResponse' in action) return next(action);
  sent.push(action.url.replace('https://server.test/user', ''));
  return action.type === actionTypes.FETCH_PUSH_NOTIFICATIONS ? next(answer(action, serverNews)) : undefined;
};

function start() {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  const catalogue = { mainReducer, eventsReducer, venuesReducer, featureReducer };
  const store = testStore({ ...catalogue, routerReducer, cartReducer, orderReducer, seatReducer }, [
    selectorsMiddleware,
    server,
  ]);
  render(
    <Provider store={store}>
      <BackgroundUpdater />
      <PushNotificationProcessor service={new PushNotificationService()} />
    </Provider>,
  );
  return store;
}

beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
  sent = [];
  serverNews = [];
});
afterEach(() => jest.useRealTimers());

it('brings the news of open orders within one poll', () => {
  const store = start();
  const order = { id: '7', creationTime: 1, statuses: [{ code: 'preparing', timestamp: 5 }] } as OrderRecord;
  const tell = (code: string, timestamp: number) => {
    serverNews = [{ data: { tavlero: { orderStatus: { orderId: '7', code, timestamp } } } }];
  };
  act(() => void store.dispatch(getUserActiveOrders([order])));
  tell('ready', 9);
  wait(29_999);
  expect(sent).toEqual([]);
  wait(1);
  expect(sent).toEqual(['/pushnotifications?fromTimestamp=5']);
  expect(selectActiveOrders(store.getState())[0]!.statuses[0]!.code).toBe('ready');

  tell('completed', 12);
  wait(MINUTE);
  expect(sent.slice(1)).toEqual(['/pushnotifications?fromTimestamp=9']);
});

describe('when an event has ended', () => {
  const match = { id: 'match', name: 'Match', startTime: 0, endTime: 90_000 } as EventRecord;
  const beer = { id: 'beer', name: 'Beer', price: 5 } as ProductRecord;
  const bar = { id: 'bar', name: 'Bar', deliveryType: 'PICKUP', products: ['beer'] } as ShopRecord;

  function shop() {
    const store = start();
    act(() => {
      store.dispatch(setDataSourceInstance(match, 'EVENT'));
      store.dispatch(setCurrentEvent(match));
      store.dispatch(addToCart(beer, bar));
    });
    const state = () => store.getState();
    return {
      store,
      pieces: () => state().cartReducer.get('totalItemsCount'),
      nextPage: () => state().routerReducer.get('resetToRoute'),
    };
  }

  it('empties the cart and returns to the start page', () => {
    const { store, pieces, nextPage } = shop();
    wait(MINUTE);
    expect([pieces(), nextPage()]).toEqual([1, null]);
    wait(MINUTE);
    expect([pieces(), nextPage()?.title]).toEqual([0, 'ZefStartPage']);
    expect(sent).toEqual(['/events', '/venues']);

    act(() => nextPage()!.onEnter!(null, nextPage()!));
    expect(store.getState().mainReducer.get('currentEvent')).toBeNull();
    wait(5 * MINUTE);
    expect(sent).toHaveLength(2);

    // Back on the start page from the next event.
    act(() => void store.dispatch(setCurrentEvent({ ...match, id: 'next' })));
    act(() => nextPage()!.onEnter!(null, nextPage()!));
    expect(store.getState().mainReducer.get('currentEvent')).not.toBeNull();
  });

  it.each([
    'CartPage',
    'OrderDetailsPage',
    'TicketView',
    'MemberCardPage',
    'CouponPage',
    'StampCardDetailsPage',
  ] as const)('lets a guest pay, or show a code, first: %s', title => {
    const { store, pieces } = shop();
    act(() => void store.dispatch(setRoute({ title } as RouteRecord)));
    wait(5 * MINUTE);
    expect(pieces()).toBe(1);
    act(() => void store.dispatch(setRoute(_navPages.ZefStartPage)));
    wait(MINUTE);
    expect(pieces()).toBe(0);
  });

  it('leaves a guest alone who is shopping at a venue by then', () => {
    const { store, pieces, nextPage } = shop();
    act(
      () => void store.dispatch(setDataSourceInstance({ id: 'cafe', name: 'Café' } as VenueRecord, 'VENUE')),
    );
    wait(5 * MINUTE);
    expect([pieces(), nextPage()]).toEqual([1, null]);
  });
});

it('renews the lists as they are filtered, and the products of the shop that is open', () => {
  const store = start();
  const cities = { id: 'city', name: 'City', multiSelect: true, options: [{ id: 'turku', name: 'Turku' }] };
  act(() => {
    store.dispatch(setEvents({ items: [], pageSize: 1, pageCount: 1, filters: [cities] }));
    store.dispatch(setEventsFilterBy('city', ['turku']));
    store.dispatch(setDataSourceInstance({ id: 'cafe', name: 'Café' } as VenueRecord, 'VENUE'));
    store.dispatch(answer(loadProductsData('cafe', PRODUCT_SOURCE_ENTITY.VENUE), null));
  });
  wait(10 * MINUTE);
  expect(sent).toEqual(['/events?filter_city=turku', '/venues', '/venues/cafe/productdata']);
});
