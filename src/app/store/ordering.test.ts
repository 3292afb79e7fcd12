import AsyncStorage from '@react-native-async-storage/async-storage';
import type { ProductRecord, ShopRecord } from '@/api/records';
import { PRODUCT_SOURCE_ENTITY } from '@/core/helpers/featureTypes';
import { manageTokens } from '@/core/session/appActions';
import type { AppStore } from '@/core/state/hooks';
import { getActualDiscountAccountBalance } from '@/features/account/state/profileSelectors';
import { keepCartCopy } from '@/features/cart/cartCopy/keepCartCopy';
import * as cart from '@/features/cart/state/cartActions';
import * as cartOf from '@/features/cart/state/cartSelectors';
import { selectFeatureToProducts, selectProducts } from '@/features/dataSource/state/featureSelectors';
import { openDataSource } from '@/features/dataSource/state/openDataSource';
import { selectEvents } from '@/features/events/state/eventsSelectors';
import { refreshOrderStatus } from '@/features/orders/state/orderActions';
import * as ordersOf from '@/features/orders/state/orderSelectors';
import {
  getNetsMerchantId,
  purchaseByTransactionId,
  type Transaction,
} from '@/features/payments/state/paymentMethodActions';
import {
  getTransactionId,
  selectSelectedPaymentMethod,
} from '@/features/payments/state/paymentMethodSelectors';
import { setSelectedItem, submitSeat } from '@/features/seats/state/seatActions';
import { selectSeatLevelNames, selectSubmittedRoute } from '@/features/seats/state/seatSelectors';
import { fakeStorage } from '@/platform/storage/storage.fake';
import { exchange } from '../../../demo/testClient';
import { fillStore } from '../start/fillStore';
import { loadStartData, startTestApp, until } from '../testApp';
import { createAppStore } from './createAppStore';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));

const REGULAR = 'vakio@esimerkki.test';
const MATCH = 'revontulet-korpit';

let app: Awaited<ReturnType<typeof startTestApp>>;
let switchOff: (() => void)[] = [];

beforeAll(async () => {
  app = await startTestApp();
});
afterAll(() => app.close());

beforeEach(async () => {
  fakeStorage.reset();
  await AsyncStorage.clear();
  await app.world.control('POST', '/reset', {});
  await app.world.control('PATCH', '/products/makkara', { price: 10, allowMembershipDiscounts: true });
});
afterEach(async () => {
  switchOff.forEach(end => end());
  switchOff = [];
  expect(await app.world.violations()).toEqual([]);
});

/** The regular customer opens the match on one of their devices. */
async function openMatch(device: string) {
  await app.world.control('POST', '/login', { email: REGULAR, client: device });
  const store = createAppStore();
  switchOff.push(keepCartCopy(store));
  store.dispatch(manageTokens(device, null));
  await fillStore(store.dispatch, await loadStartData(store));

  const match = selectEvents(store.getState()).find(({ id }) => id === MATCH)!;
  store.dispatch(openDataSource(match, 'EVENT'));
  await until(store, state => selectProducts(state).length);
  return store;
}

const shop = (store: AppStore, id: string): ShopRecord =>
  Object.values(selectFeatureToProducts(store.getState()))
    .flat()
    .find(other => other.id === id)!;
const sausage = (store: AppStore): ProductRecord =>
  selectProducts(store.getState()).find(({ id }) => id === 'makkara')!;
const withMustard = (product: ProductRecord) => ({ ...product, selectedOption: ['Sinappi'] });

const inCart = ({ getState }: AppStore) =>
  cartOf.selectCartLines(getState()).map(({ id, count }) => [id, count]);
const price = ({ getState }: AppStore) => cartOf.selectCartPrice(getState()).price;

/** The platform names who gets the money and opens a payment, and the guest allows it at the terminal. */
async function pay(store: AppStore) {
  const { id: paymentMethodId } = selectSelectedPaymentMethod(store.getState())!;
  const merchant = await new Promise((onSuccess, onFailure) =>
    store.dispatch(getNetsMerchantId({ productId: 'makkara' }, { onSuccess, onFailure })),
  );
  expect(merchant).toEqual({ merchantId: 'feldraven-demo', currencyCode: 'EUR' });
  const { redirectSuccess } = await new Promise<Transaction>((onSuccess, onFailure) =>
    store.dispatch(purchaseByTransactionId({ paymentMethodId, amount: price(store), onSuccess, onFailure })),
  );
  await exchange('POST', redirectSuccess);
}

/** As the cart page does. */
async function submit({ dispatch, getState }: AppStore) {
  const state = getState();
  const restrictions = cartOf.selectCartRestrictions(state);
  await dispatch(
    cart.submitOrder({
      creditCard: selectSelectedPaymentMethod(state),
      productsInCart: cartOf.selectCartLines(state),
      seatLevels: selectSeatLevelNames(state),
      seatRoute: selectSubmittedRoute(state),
      pickupPoint: restrictions.pickupPoint,
      promoCode: cartOf.selectPromoCode(state),
      deliveryTimeId: cartOf.selectDeliveryTimeId(state),
      transactionId: getTransactionId(state),
      productsSourceEntityPayload: PRODUCT_SOURCE_ENTITY.EVENT.getSourceEntityPayload(MATCH),
      restrictions,
    }),
  );
}

it('takes a guest from the counter to an order in the history', async () => {
  const phone = await openMatch('phone');
  const { dispatch, getState } = phone;

  for (const _ of ['one', 'two'])
    dispatch(cart.addToCart(withMustard(sausage(phone)), shop(phone, 'tiski1')));
  dispatch(cart.addToCart(sausage(phone), shop(phone, 'tiski2')));
  expect([inCart(phone), cartOf.selectAddRefused(getState())]).toEqual([
    [
      ['makkara', 1],
      ['makkara', 1],
    ],
    true,
  ]);

  // 20 € and the fee of 0.50 €, less 2 € for the member, and 5 € each by the code and from the discount account.
  await dispatch(cart.getPromoCode('viitonen', MATCH));
  expect(price(phone)).toBe(8.5);

  await pay(phone);
  await submit(phone);
  const [order] = ordersOf.selectActiveOrders(getState());
  expect(order).toMatchObject({ originalTotalPrice: 8.5, items: [{ productName: 'Makkara' }, {}] });
  // None of what has paid this order pays the next one too.
  expect([inCart(phone), getTransactionId(getState()), getActualDiscountAccountBalance(getState())]).toEqual([
    [],
    '',
    0,
  ]);

  const { id } = order!;
  const statusAfter = async (code: string) => {
    await app.world.control('POST', `/orders/${id}/status`, { code });
    await dispatch(refreshOrderStatus(id));
    return ordersOf.selectOrder(getState(), id)?.statuses[0]?.code;
  };
  expect(await statusAfter('ready')).toBe('ready');
  expect(await statusAfter('completed')).toBe('completed');
  expect(ordersOf.selectActiveOrders(getState()).map(other => other.id)).not.toContain(id);
  expect(ordersOf.selectOrderHistory(getState())[0]!.id).toBe(id);
});

it('charges 19.99 € as 1999 cents', async () => {
  await app.world.control('PATCH', '/products/makkara', { price: 24.49, allowMembershipDiscounts: false });
  const phone = await openMatch('phone');
  phone.dispatch(cart.addToCart(withMustard(sausage(phone)), shop(phone, 'tiski1')));
  expect(price(phone)).toBe(19.99);
  await pay(phone);
  await submit(phone);
  // The server's record has the cents that the terminal took.
  expect(ordersOf.selectActiveOrders(phone.getState())[0]!.originalTotalPrice).toBe(19.99);
});

it('lets the guest go on with the cart on another device', async () => {
  const phone = await openMatch('phone');
  await until(phone, ({ seatReducer }) => seatReducer.get('values').size);
  ['A', '12', 3].forEach((label, level) => phone.dispatch(setSelectedItem(level, label)));
  phone.dispatch(submitSeat());
  phone.dispatch(cart.addToCart(withMustard(sausage(phone)), shop(phone, 'katsomotarjoilu')));
  await phone.dispatch(cart.getPromoCode('viitonen', MATCH));

  const tablet = await openMatch('tablet');
  await until(tablet, () => inCart(tablet).length);
  const shown = ({ getState }: AppStore) => [
    cartOf.selectCartLines(getState()),
    cartOf.selectCartPrice(getState()),
    selectSubmittedRoute(getState()),
    selectSelectedPaymentMethod(getState()),
  ];
  expect(shown(tablet)).toEqual(shown(phone));

  await pay(tablet);
  await submit(tablet);
  expect(ordersOf.selectActiveOrders(tablet.getState())[0]!.delivery.seat?.name).toBe('A / 12 / 3');
  await until(phone, () => !inCart(phone).length);
});
