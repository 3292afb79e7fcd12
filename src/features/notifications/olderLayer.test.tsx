import { act, render } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import type { OrderRecord } from '@/api/records';
import { settle, startOfflineApp, testGuest } from '@/app/testOfflineApp';
import { setRoute } from '@/core/navigation/routerReducer';
import { routeTo } from '@/core/navigation/routeTo';
import { setAppState } from '@/core/session/appSettingsReducer';
import { signOutSuccess } from '@/core/session/authActions';
import { getActualDiscountAccountBalance } from '@/features/account/state/profileSelectors';
import { setDiscountAccount } from '@/features/account/state/userActions';
import { getUserActiveOrders } from '@/features/orders/state/orderActions';
import { selectOrder } from '@/features/orders/state/orderSelectors';
import { showAlert } from '@/platform/alert/alert';
import { fakePosition } from '@/platform/position/position.fake';
import { fakePush } from '@/platform/pushService/pushService.fake';
import { fakeStorage } from '@/platform/storage/storage.fake';
import { PushNotificationProcessor } from './components/PushNotificationProcessor';
import { setOrderStatusPushNotification } from './service/localNotifications';
import { PushNotificationService } from './service/PushNotificationService';
import {
  selectNavigateTo,
  selectStartPageRoute,
  selectUserRedirectPn,
} from './state/pushNotificationReducer';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.mock('@/platform/pushService/pushService', () => require('@/platform/pushService/pushService.fake'));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const order = {
  id: '7',
  verificationCode: 'AB',
  creationTime: 1,
  statuses: [{ code: 'submitted', timestamp: 1 }],
} as OrderRecord;
const status = (code: string, timestamp: number) => ({
  type: 'orderstatus',
  orderStatus: { orderId: '7', verificationCode: 'AB', code, timestamp },
});
const balance = (runningNumber: number, more = {}) => ({
  type: 'discountaccount',
  message: 'Saldo',
  discountAccount: [{ currencyCode: 'EUR', balance: runningNumber, runningNumber }],
  ...more,
});
const coupons = { type: 'updatecoupons', message: 'Etu' };

let lastId: number;
function push(payload: object, silent = false) {
  const pnId = `n${++lastId}`;
  return fakePush.notify({ id: pnId, silent: String(silent), data: { tavlero: { pnId, ...payload } } });
}

async function start(appState: string | null = 'active') {
  const app = startOfflineApp();
  const service = new PushNotificationService();
  await app.signIn();
  app.store.dispatch(getUserActiveOrders([order]));
  if (appState) {
    app.store.dispatch(setAppState(appState));
    render(
      <Provider store={app.store}>
        <PushNotificationProcessor service={service} />
      </Provider>,
    );
  }
  await act(settle);
  const asked = async () => (await settle(), app.takeLines().filter(line => !line.endsWith('/received')));
  const codes = () => selectOrder(app.store.getState(), '7')?.statuses.map(({ code }) => code);
  return { ...app, asked, codes, state: app.store.getState };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.mocked(showAlert).mockClear();
  lastId = 0;
  [fakePush, fakeStorage, fakePosition].forEach(fake => fake.reset());
});

it.each([
  ['active', false, { handled: true, shown: 0 }],
  ['background', false, { handled: true, shown: 1 }],
  ['background', true, { handled: true, shown: 0 }],
  ['inactive', false, { handled: false, shown: 0 }],
  [null, false, { handled: false, shown: 1 }],
])('with the app %s and silent %s: %j', async (appState, silent, expected) => {
  const { asked } = await start(appState);
  await push(coupons, silent);
  expect({ shown: fakePush.shown.size, handled: (await asked()).length > 0 }).toEqual(expected);
});

it.each([
  [{ type: 'updatetickets' }, ['GET /tickets']],
  [{ type: 'updatestamps', stampCardId: '../a' }, ['GET /stampcards/..%2Fa']],
  [{ type: 'updatesubmittedorder', purchaseOrderId: 'a/b' }, ['GET /orders/submitted/a%2Fb']],
  [
    { type: 'marketingmessage', marketingMessage: { campaignId: 1 } },
    ['GET /campaigns/messages?paginationId=messages&page=0'],
  ],
  [{ type: 'profileupdated' }, ['GET /profile']],
  [{ type: 'updateproducts' }, []],
  [{ type: 'constructor' }, []],
])('%j asks for %j', async (payload, lines) => {
  const { asked } = await start();
  await push(payload);
  expect(await asked()).toEqual(lines);
});

it.each(['orderstatus', 'marketingmessage', 'discountaccount', 'updatestamps'])(
  'a "%s" without its data changes nothing, and the next push works',
  async type => {
    const { asked, state } = await start('background');
    const before = state();
    await push({ type, message: 'Hei' });
    expect([await asked(), fakePush.shown.size, state() === before]).toEqual([[], 0, true]);
    await push(coupons);
    expect(await asked()).toEqual(['GET /coupons']);
  },
);

it('acknowledges a push once and unsigned, with the position if that comes in time', async () => {
  const { sent } = await start(null);
  fakePosition.here = { latitude: 60.1, longitude: 24.9 };
  await push({ ...coupons, pnId: 'a/b' });
  expect(await push({ ...coupons, pnId: 'a/b' })).toEqual(new Error('Duplicated notification'));
  expect(await fakePush.notify({})).toEqual(new Error('Push notification has wrong format'));
  await fakePush.tap('n1');
  fakePosition.here = 'slow';
  await push(coupons);
  await jest.advanceTimersByTimeAsync(2000);
  // Each with the signal that ends it.
  expect(sent.map(request => ({ ...request, signal: undefined }))).toEqual([
    {
      line: 'PUT /pushnotifications/a%2Fb/received',
      method: 'PUT',
      headers: { 'Tavlero-User-Coordinates': '60.1:24.9' },
    },
    { line: 'PUT /pushnotifications/n3/received', method: 'PUT' },
  ]);
  expect([fakePosition.asked, fakeStorage.values().deviceToken]).toEqual([0, fakePush.token]);
});

it('keeps one notification for an order, also when its statuses come in one moment', async () => {
  const { codes } = await start();
  await Promise.all([push(status('preparing', 2)), push(status('ready', 3))]);
  expect(codes()).toEqual(['ready', 'preparing', 'submitted']);
  expect([...fakePush.shown.values()]).toMatchObject([
    { title: 'Tilaus AB', message: 'Tilaus käsitelty', autoCancel: false },
  ]);
  await push(status('completed', 4));
  expect([...fakePush.shown.values()]).toMatchObject([{ id: 'n1', autoCancel: true }]);
  expect(fakeStorage.values().ongoingNotifications).toBe('[]');
});

it.each(['android', 'ios'] as const)(
  'on %s keeps the last pushes that it has shown, for one run',
  async system => {
    jest.replaceProperty(Platform, 'OS', system);
    await start(null);
    for (let count = 0; count < 30; count++) await push(coupons);
    const shown = JSON.parse(fakeStorage.values().notifications!);
    expect([shown.length, shown[0].id]).toEqual([20, 'n30']);
    await start();
    expect(fakeStorage.values().notifications).toBeUndefined();
  },
);

it('gives a new order a silent notification, whose tap opens it and adds no status', async () => {
  const { store, codes, state } = await start();
  store.dispatch({
    type: 'SET_ORDER_INFO',
    orderInfo: { ...order, id: '8' },
    purchaseResult: null,
    payload: { items: [] } as never,
  });
  await settle();
  expect([...fakePush.shown.values()]).toMatchObject([{ title: 'Tilaus AB', playSound: false }]);

  await setOrderStatusPushNotification(order);
  store.dispatch(getUserActiveOrders([{ ...order, statuses: [{ code: 'ready', timestamp: 3 }] }]));
  await fakePush.tap([...fakePush.shown.keys()].at(-1)!);
  expect(codes()).toEqual(['ready']);
  expect(selectUserRedirectPn(state())?.data.tavlero.orderStatus?.orderId).toBe('7');
});

it('tells of a new balance once, and the next guest of theirs', async () => {
  const { store, state, signIn } = await start();
  await push(balance(15, { alert: true }));
  await push(balance(13));
  await push(balance(16, { message: undefined }));
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(getActualDiscountAccountBalance(state())).toBe(16);
  store.dispatch(signOutSuccess());
  await signIn({ user: { ...testGuest, id: 'next' } });
  await push(balance(1));
  expect(showAlert).toHaveBeenCalledTimes(2);
});

it('brings no spent balance back at a tap', async () => {
  const { store, state } = await start('background');
  await push(balance(13));
  store.dispatch(setDiscountAccount([{ currencyCode: 'EUR', balance: 0, runningNumber: 14 }]));
  await fakePush.tap('n1');
  expect(getActualDiscountAccountBalance(state())).toBe(0);
});

it('opens no message that has expired', async () => {
  const { state } = await start();
  await push({
    type: 'marketingmessage',
    message: 'Hei',
    marketingMessage: { campaignId: 'a', validityEnd: 1 },
  });
  await fakePush.tap('n1');
  expect(selectUserRedirectPn(state())).toBeNull();
});

it('asks for the profile page, after the start, and leaves the telling to the sign-in page', async () => {
  const { store, state } = await start();
  const updated = { type: 'profileupdated', message: 'Valmis', alert: true };
  await push(updated);
  expect([selectNavigateTo(state()), selectStartPageRoute(state())?.title]).toEqual([
    null,
    'UserProfileContainer',
  ]);
  store.dispatch(setRoute(routeTo('SignInPage')));
  await push(updated);
  expect(selectNavigateTo(state())?.subRoutes.map(({ title }) => title)).toContain('SignInPage');
  expect(showAlert).not.toHaveBeenCalled();
});
