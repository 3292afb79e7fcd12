import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import { actionTypes } from '@/core/state/actionTypes';
import type { AppStore } from '@/core/state/hooks';
import { selectSelectedCreditCard } from '@/features/cart/state/cartSelectors';
import { getStartData, manageTokens } from '@/features/session/state/appActions';
import { fakeStorage } from '@/platform/storage/storage.fake';
import { startDemoServer } from '../../../demo/server';
import { exchange, TestClient } from '../../../demo/testClient';
import * as actions from './state/paymentMethodActions';
import * as selectors from './state/paymentMethodSelectors';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));

let server: Awaited<ReturnType<typeof startDemoServer>>;
let world: TestClient;
let store: AppStore;

beforeAll(async () => {
  server = await startDemoServer({ signedIn: true });
  world = new TestClient(server.url);
  startupOverrides({ SERVER_URL: `${server.url}/user` });
  global.fetch = (async (url: string, { method = 'GET', headers = {}, body }: RequestInit = {}) => {
    const { status, text } = await exchange(method, url, headers as Record<string, string>, body as string);
    return { status, json: async () => JSON.parse(text) };
  }) as never;

  store = createAppStore();
  store.dispatch(manageTokens('phone', null));
  await new Promise((onSuccess, onFailure) => store.dispatch(getStartData({ onSuccess, onFailure })));
});
afterAll(() => server.close());

/** What the guest does at the card terminal. */
const atTerminal = (address: string, card?: object) => exchange('POST', address, {}, JSON.stringify(card));
const transaction = () =>
  world.control('GET', `/transactions/${selectors.getTransactionId(store.getState())}`);

it('opens a payment for the selected card, in cents, which pays one order', async () => {
  const [product] = await world.control('GET', '/products');
  const merchant = await new Promise(onSuccess =>
    store.dispatch(actions.getNetsMerchantId({ productId: product.id }, { onSuccess })),
  );
  expect(merchant).toEqual({ merchantId: 'feldraven-demo', currencyCode: 'EUR' });

  const { id: paymentMethodId } = selectors.selectSelectedPaymentMethod(store.getState())!;
  const opened = await new Promise<actions.Transaction>((onSuccess, onFailure) =>
    store.dispatch(actions.purchaseByTransactionId({ paymentMethodId, amount: 19.99, onSuccess, onFailure })),
  );
  await atTerminal(opened.redirectSuccess);
  expect(await transaction()).toMatchObject({ state: 'authorised', amount: 1999, paymentMethodId });
  expect(await world.violations()).toEqual([]);

  store.dispatch({ type: actionTypes.SET_ORDER_INFO, orderInfo: { id: 'order' }, payload: {} });
  expect(selectors.getTransactionId(store.getState())).toBe('');
});

it('selects a card that was just registered, and forgets it when it is removed', async () => {
  const selected = () => selectors.selectSelectedPaymentMethod(store.getState());
  const before = selected();
  const opened = await new Promise<actions.Transaction>((onSuccess, onFailure) =>
    store.dispatch(actions.addCardPaymentMethod({ onSuccess, onFailure })),
  );
  await atTerminal(opened.redirectSuccess, {
    methodCode: 'nets-visa',
    last4: '1111',
    expiryMonth: 1,
    expiryYear: 2040,
  });
  const completed = new Promise<void>(resolve =>
    store.subscribe(() => selectors.getTransactionId(store.getState()) || resolve()),
  );
  store.dispatch(actions.completeAddTransaction());
  await completed;
  const registered = selected()!;
  expect(registered).toMatchObject({ title: 'Visa •••• 1111' });
  expect(selectSelectedCreditCard(store.getState())).toEqual(registered);
  expect(JSON.parse(fakeStorage.values().PAYMENT_METHOD!)).toEqual(registered);

  await new Promise((onSuccess, onFailure) =>
    store.dispatch(actions.deletePaymentMethod(registered.id, { onSuccess, onFailure })),
  );
  expect(selected()).toEqual(before);
  expect(JSON.parse(fakeStorage.values().PAYMENT_METHOD!)).toEqual(before);
  expect(await world.violations()).toEqual([]);
});
