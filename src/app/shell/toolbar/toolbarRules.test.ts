import type { OrderRecord } from '@/api/records';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import { _navPages, type RouteTitle } from '@/core/navigation/_navPages';
import type { BarAction } from '@/core/navigation/barActions';
import type { Navigator } from '@/core/navigation/Navigator';
import { testRoute } from '@/core/navigation/testRoute';
import { texts } from '@/core/texts/texts';
import { getUserActiveOrders } from '@/features/orders/state/orderActions';
import { setTickets } from '@/features/tickets/state/ticketActions';
import { fakeAlert } from '@/platform/alert/alert.fake';
import { fakeStorage } from '@/platform/storage/storage.fake';
import { shownToasts } from '@/platform/toast/toast.fake';
import { toolbarRules } from './toolbarRules';

jest.mock('@/platform/alert/alert', () => require('@/platform/alert/alert.fake'));
jest.mock('@/platform/cameraPermission/cameraPermission', () =>
  require('@/platform/cameraPermission/cameraPermission.fake'),
);
jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.mock('@/platform/toast/toast', () => require('@/platform/toast/toast.fake'));

const ticket = { id: 'season', ticketCode: '1' };

function barOf(page: RouteTitle, fields = {}, below: RouteTitle[] = []) {
  const store = createAppStore();
  store.dispatch(setTickets([ticket]));
  const done: unknown[] = [];
  const note = (what: string) => (route?: { title: string }) =>
    void done.push(`${what} ${route?.title ?? ''}`.trim());
  const route = testRoute(page, fields);
  const stack = [...below.map(title => _navPages[title]), route];
  const navigator = {
    push: note('push'),
    pop: note('pop'),
    popToRoute: note('back to'),
    getCurrentRoutes: () => stack,
  } as unknown as Navigator;
  const dispatch = jest.spyOn(store, 'dispatch');
  const props = { route, navigator, openDrawer: note('drawer') };
  const rules = toolbarRules(store);
  const bar =
    typeof route.rightBarIcon === 'function' ? route.rightBarIcon() : (route.rightBarIcon as BarAction[]);
  return {
    store,
    done,
    stack,
    goBack() {
      rules.onNavIconPress(props);
      return done;
    },
    async act() {
      await rules.onAction(props, bar[0]!);
      return [...done, ...dispatch.mock.calls.map(([action]) => action.type)];
    },
  };
}

beforeEach(() => {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  global.fetch = jest.fn(async () => ({ status: 200, json: async () => [] }) as unknown as Response);
  shownToasts.length = 0;
});

it.each<[RouteTitle, object, RouteTitle[], string]>([
  ['NetworkError', {}, [], 'drawer'],
  ['MemberCardPage', {}, ['ZefStartPage'], 'pop'],
  ['TicketView', {}, ['TicketsPage', 'OrdersListPage'], 'back to TicketsPage'],
  ['TicketView', {}, ['ZefStartPage'], 'pop'],
  ['TicketForm', {}, ['TicketsPage', 'TicketView'], 'pop'],
])('leads from %s %o above %o by its icon: %s', (page, fields, below, way) =>
  expect(barOf(page, fields, below).goBack()).toEqual([way]),
);

it('goes back as the opener of a page says', () => {
  const onBackPress = jest.fn();
  expect(barOf('MainPage', { onBackPress }).goBack()).toEqual([]);
  expect(onBackPress).toHaveBeenCalledTimes(1);
});

it.each<[RouteTitle, object, string[]]>([
  ['ProductsContainer', {}, ['push CartPage']],
  ['CartPage', {}, ['CLEAR_CART']],
  ['ZefEventMainPage', {}, ['drawer']],
  ['SeatSelectPage', {}, ['SET_CAMERA_ACCESS', 'push SeatScannerPage']],
  ['ZefMembershipBuyingPage', {}, ['GET_USER_PROFILE_DATA', 'GET_MEMBERSHIP_ITEMS']],
  ['SelectCreditCard', {}, ['paymentMethods::GET_PAYMENT_METHODS']],
  ['DiscountAccountPage', {}, ['REFRESH_DISCOUNT_ACCOUNT']],
  [
    'SiirtoPurchasing',
    { siirtoOrder: { submittedOrder: { id: 'x' } } },
    ['REFRESH_SIIRTO_PURCHASING_STATUS'],
  ],
])('does on %s what its button says', async (page, fields, expected) =>
  expect(await barOf(page, fields).act()).toEqual(expect.arrayContaining(expected)),
);

it('refreshes the order that is open, and says how it went', async () => {
  const { act, store } = barOf('OrderDetailsPage', { orderId: '7' });
  store.dispatch(getUserActiveOrders([{ id: '7' } as OrderRecord]));
  jest.mocked(fetch).mockResolvedValueOnce({ status: 200, json: async () => ({ id: '7' }) } as Response);
  expect(await act()).toContain('REFRESH_ORDER_STATUS');
  expect(fetch).toHaveBeenCalledWith(
    'https://server.test/user/orders/7',
    expect.objectContaining({ method: 'GET' }),
  );
  jest.mocked(fetch).mockRejectedValue(new Error());
  await act();
  expect(shownToasts.map(({ text }) => text)).toEqual([
    texts.orderStatusRefreshSuccess,
    texts.orderStatusRefreshError,
  ]);
});

it('removes a ticket once the guest has agreed, and returns to the list', async () => {
  const { act, done, store } = barOf('TicketView', { ticket }, ['TicketsPage']);
  await act();
  expect(fetch).not.toHaveBeenCalled();
  jest.mocked(fetch).mockResolvedValueOnce({ status: 500 } as Response);
  fakeAlert.press(texts.ok);
  await new Promise(setImmediate);
  fakeAlert.press('OK');
  expect(done).toEqual([]);

  await act();
  fakeAlert.press(texts.ok);
  await new Promise(setImmediate);
  expect(done).toEqual(['back to TicketsPage']);
  expect(store.getState().ticketsReducer.get('userTickets').size).toBe(0);
  expect(fakeStorage.values().tickets).toBe('[]');
});

it('takes no page from a guest who has left the ticket before its removal is answered', async () => {
  const { act, done, stack, store } = barOf('TicketView', { ticket }, ['ZefStartPage', 'MainPage']);
  await act();
  fakeAlert.press(texts.ok);
  stack.pop();
  await new Promise(setImmediate);
  expect(store.getState().ticketsReducer.get('userTickets').size).toBe(0);
  expect(done).toEqual([]);
});
