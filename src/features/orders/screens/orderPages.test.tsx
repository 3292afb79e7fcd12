import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import type { OrderRecord, OrderStatusCode } from '@/api/records';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import { config } from '@/core/config/config';
import { ScreenContext, type Navigator } from '@/core/navigation/Navigator';
import { setRoute } from '@/core/navigation/routerReducer';
import { routeTo, type OpenerParams } from '@/core/navigation/routeTo';
import { setAppState } from '@/core/session/appSettingsReducer';
import { signOutSuccess } from '@/core/session/authActions';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { fakeAlert } from '@/platform/alert/alert.fake';
import { fakeAppState } from '@/platform/appState/appState.fake';
import { brightnessCalls } from '@/platform/brightness/brightness.fake';
import { shownToasts } from '@/platform/toast/toast.fake';
import { getUserActiveOrders, updateOrderStatusByPN } from '../state/orderActions';
import { selectOrder, selectOrderRatingVisible } from '../state/orderSelectors';
import { refreshOrder } from '../workers/refreshOrder';
import { OrderDetailsPage } from './OrderDetailsPage';

jest.mock('@/platform/alert/alert', () => require('@/platform/alert/alert.fake'));
jest.mock('@/platform/appState/appState', () => require('@/platform/appState/appState.fake'));
jest.mock('@/platform/brightness/brightness', () => require('@/platform/brightness/brightness.fake'));
jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.mock('@/platform/toast/toast', () => require('@/platform/toast/toast.fake'));

let store: AppStore;
let requests: { url: string; answer: (reply: Promise<unknown>) => void }[];

const reply = (body: unknown, status = 200) => Promise.resolve({ status, json: async () => body });
const answer = (response: Promise<unknown>) => act(async () => requests.shift()?.answer(response));
const toasts = () => shownToasts.splice(0).map(({ text }) => text);
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const become = (code: OrderStatusCode) =>
  act(async () => {
    jest.advanceTimersByTime(1);
    store.dispatch(updateOrderStatusByPN({ orderId: 'a', code, timestamp: Date.now() }));
  });
const setApp = (state: 'active' | 'background') =>
  act(async () => {
    fakeAppState.set(state);
    store.dispatch(setAppState(state));
  });

async function open(params?: Partial<OpenerParams<'OrderDetailsPage'>>) {
  const route = routeTo('OrderDetailsPage', { orderId: 'a', ...params });
  const navigator = { getCurrentRoutes: () => [route] } as Navigator;
  const page = { route, navigator, openDrawer() {}, closeDrawer() {} };
  store.dispatch(setRoute(route));
  await render(
    <Provider store={store}>
      <ScreenContext value={page}>
        <OrderDetailsPage {...page} />
      </ScreenContext>
    </Provider>,
  );
  return route;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'android');
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  requests = [];
  global.fetch = ((url: string) => new Promise(answer => requests.push({ url, answer }))) as never;
  store = createAppStore();
  // As bare as an order can be.
  store.dispatch(
    getUserActiveOrders([{ id: 'a', creationTime: 1, verificationCode: 'ab12' } as OrderRecord]),
  );
  brightnessCalls.length = shownToasts.length = 0;
});

it('is bright exactly while a ready order is in front of an active app', async () => {
  const route = await open();
  const steps: [() => unknown, string[]][] = [
    [() => become('preparing'), []],
    [() => become('ready'), ['raise']],
    [() => act(async () => store.dispatch(setRoute(routeTo('OrdersListPage')))), ['reset']],
    [() => act(async () => store.dispatch(setRoute(route))), ['raise']],
    [() => setApp('background'), ['reset']],
    [() => become('indelivery'), []],
    [() => setApp('active'), []],
    [() => become('ready'), ['raise']],
    [() => screen.unmount(), ['reset']],
  ];
  for (const [step, calls] of steps) {
    await step();
    expect(brightnessCalls.splice(0)).toEqual(calls);
  }
  expect(requests).toEqual([]);
});

it.each([
  [{}, 3],
  [{ languageChange: true }, 2],
  [{ orderId: '../unknown' }, 3],
])('asks by itself on iOS, opened with %j', async (params, count) => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const { orderId } = await open(params);
  await setApp('background');
  await setApp('active');
  expect(requests.map(({ url }) => url)).toEqual(
    Array(count).fill(`${config.apiUrl}/orders/${encodeURIComponent(orderId)}`),
  );
});

it('answers a cancel with its own reply, not with the thanks of the purchase', async () => {
  config.cancelOrderEnabled = true;
  await open({ showInfo: true, infoTitle: 'Kiitos', infoText: 'Tulossa' });
  await press(texts.gotIt);
  for (const response of [reply({}, 500), reply({ title: 'Peruttu', description: 'Rahat palautetaan' })]) {
    await press(texts.cancelOrderLink.toUpperCase());
    await act(async () => fakeAlert.press(texts.ok));
    await answer(response);
  }
  expect(toasts()).toEqual([texts.cancelOrderErrorText]);
  expect(screen.getByText('Rahat palautetaan')).toBeTruthy();
  expect(screen.queryByText('Kiitos')).toBeNull();
});

it('records every answered rating, also after the page has closed, and puts the faces away', async () => {
  const rating = () => selectOrder(store.getState(), 'a')?.userRating;
  await open();
  await become('completed');
  for (const face of ['neutral', 'neutral', 'satisfied'] as const) await press(texts.ratingNames[face]);
  expect(requests).toHaveLength(2);
  await answer(reply({ rating: 2 }));
  expect(rating()).toBe(2);
  await screen.unmount();
  await answer(reply({ rating: 3 }));
  expect([rating(), toasts().length]).toEqual([3, 2]);

  await open();
  await press(new RegExp(texts.instantFeedbackTitle));
  await screen.unmount();
  expect(selectOrderRatingVisible(store.getState())).toBeNull();
});

it.each<[string, () => Promise<unknown>]>([
  ['500', () => reply({}, 500)],
  ['a cut connection', () => Promise.reject(new Error())],
  ['no JSON', async () => ({ status: 200, json: async () => JSON.parse('<') })],
  ['null', () => reply(null)],
  ['silence', () => new Promise(() => {})],
])('tells of %s once, for a refresh and for a rating', async (_, response) => {
  await open();
  await become('completed');
  const refreshes = [refreshOrder(store, 'a'), refreshOrder(store, 'a')];
  await press(texts.ratingNames.satisfied);
  await answer(response());
  await answer(response());
  await act(() => jest.advanceTimersByTimeAsync(config.fetchTimeout));
  await Promise.all(refreshes);
  expect(toasts().sort()).toEqual([texts.orderStatusRefreshError, texts.givefeedbackFailure]);
  expect(selectOrder(store.getState(), 'a')?.userRating).toBeUndefined();
});

it('refreshes an order for the next guest while the answer to the one before is on its way', async () => {
  const refreshes = [refreshOrder(store, 'a')];
  store.dispatch(signOutSuccess());
  refreshes.push(refreshOrder(store, 'a'), refreshOrder(store, 'a'));
  expect(requests).toHaveLength(2);
  for (const _ of refreshes) await answer(reply({}, 500));
  await Promise.all(refreshes);
  expect(toasts()).toEqual([texts.orderStatusRefreshError]);
});
