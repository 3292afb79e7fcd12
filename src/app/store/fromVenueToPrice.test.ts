import { getHeaders } from '@/core/requests/getHeaders';
import { manageTokens } from '@/core/session/appActions';
import { signOutSuccess } from '@/core/session/authActions';
import type { AppAction } from '@/core/state/Actions';
import type { AppStore } from '@/core/state/hooks';
import { isError, isSuccess } from '@/core/state/outcomes/requestStatus';
import type { Callbacks } from '@/core/state/workers/callbacks';
import * as bill from '@/features/bill/state/billActions';
import { setDeliveryAddress } from '@/features/bill/state/deliveryActions';
import { getProducts, getVenueFeature, retryProducts } from '@/features/market/state/productsActions';
import {
  addToFavorites,
  getVenue,
  getVenueCoupons,
  getVenues,
  rateVenue,
} from '@/features/market/state/venueActions';
import * as orderActions from '@/features/orders/state/newerOrderActions';
import {
  confirmSeat,
  retrySeats,
  setScannedValue,
  setSeatLevelValue,
} from '@/features/seats/state/newerSeatActions';
import { fakeStorage } from '@/platform/storage/storage.fake';
import type { LoggedRequest } from '../../../demo/state/Demo';
import { fillStore } from '../start/fillStore';
import { loadStartData, startTestApp, until } from '../testApp';
import { createAppStore } from './createAppStore';
import { middlewareList } from './middlewares';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));

const HALL = 'revontulihalli';
const PICKUP = `${HALL}-nouto`;

const seen: AppAction[] = [];
middlewareList.push(() => next => action => {
  seen.push(action);
  return next(action);
});

let app: Awaited<ReturnType<typeof startTestApp>>;
let store: AppStore;
let lastRequest = 0;
let ahead = 0;

const state = () => store.getState();
const settle = () => new Promise(resolve => setTimeout(resolve));
const outliveCache = () => (ahead += 61000);
const outcomeOf = (request: (callbacks: Callbacks<unknown>) => AppAction) =>
  new Promise((onSuccess, onFailure) => store.dispatch(request({ onSuccess, onFailure })));

async function start() {
  store = createAppStore();
  store.dispatch(manageTokens('phone', null));
  await fillStore(store.dispatch, await loadStartData(store));
}

/** Gives what the server was asked about venues, with its answers. */
async function open(venueId = HALL, refresh = false) {
  await outcomeOf(callbacks => getVenue(venueId, { ...callbacks, refresh }));
  await settle();
  await until(store, ({ products, seats }) =>
    [products.productsRequest, seats.seatsRequest].every(
      ({ status }) => isSuccess(status) || isError(status),
    ),
  );
  const log: LoggedRequest[] = await app.world.control('GET', `/requests?since=${lastRequest}`);
  lastRequest += log.length;
  const ofVenues = log.filter(({ path }) => path.startsWith('/venues/'));
  return ofVenues.map(({ path, status }) => `${path.split('/')[3] ?? 'venue'} ${status}`).sort();
}

function add(id: string) {
  const { shopsById, productsById } = state().products;
  store.dispatch(bill.addToCart(PICKUP, shopsById.tiski2!, productsById[id]!));
}

beforeAll(async () => {
  app = await startTestApp();
  const now = Date.now;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + ahead);
});
afterAll(() => app.close());
beforeEach(async () => {
  fakeStorage.reset();
  lastRequest = seen.length = 0;
  await app.world.control('POST', '/reset', {});
  await app.world.control('POST', '/login', { email: 'vakio@esimerkki.test', client: 'phone' });
  await start();
  await until(store, ({ orderReducer }) => orderReducer.get('allOrders').size);
});
afterEach(async () => expect(await app.world.violations()).toEqual([]));

it('asks for a venue, its products and its seats only when they may have changed', async () => {
  expect(await open()).toEqual(['productdata 200', 'seatmap 200', 'venue 200']);
  const { market, products, seats } = state();
  expect(await open()).toEqual([]);
  outliveCache();
  expect(await open()).toEqual(['productdata 304', 'seatmap 304', 'venue 304']);
  expect([state().market, state().products, state().seats]).toEqual([market, products, seats]);

  await app.world.control('PATCH', '/products/lager', { price: 1 });
  outliveCache();
  expect(await open()).toEqual(['productdata 200', 'seatmap 304', 'venue 304']);
  expect(state().products.productsById.lager?.price).toBe(1);

  const entry = state().cache.venues[HALL]!;
  await outcomeOf(callbacks => addToFavorites(HALL, !entry.data.starred, callbacks));
  await settle();
  expect(state().cache.venues[HALL]).toEqual({
    ...entry,
    data: { ...entry.data, starred: !entry.data.starred },
  });
  outliveCache();
  expect(await open()).toEqual(['productdata 304', 'seatmap 304', 'venue 200']);
  expect(await open(HALL, true)).toEqual(['venue 200']);
});

it('prices a bill, keeps a good code when the next is refused, and empties it at another venue', async () => {
  await open();
  ['grillilautanen', 'grillilautanen', 'lager'].forEach(add);
  expect(state().cart.billActualPrice).toBe(20.2);
  expect(state().cart.options.deliveryTime.selected?.name).toBe('Heti');
  expect(state().cart.options.deliveryPlace.options).toHaveLength(3);

  await app.world.control('PUT', `/promocodes/${encodeURIComponent('A&B#')}`, { totalDiscountPrice: 1 });
  for (const [code, ended, price] of [
    ['A&B#', isSuccess, 19.2],
    ['VIITONEN', isSuccess, 15.2],
    ['KAYTETTY', isError, 15.2],
  ] as const) {
    store.dispatch(bill.getPromoCodeDiscount(code));
    await until(store, ({ cart }) => ended(cart.promoCode.request.status));
    expect(state().cart.billActualPrice).toBe(price);
  }
  store.dispatch(bill.resetPromoCodeDiscount());
  await open();
  expect(state().cart.billActualPrice).toBe(20.2);

  await app.world.control('PATCH', '/shops/tiski2', { products: ['grillilautanen'] });
  await outcomeOf(callbacks => getProducts(HALL, 'venues', false, callbacks));
  store.dispatch(bill.validateCartProducts());
  expect(state().cart.billActualPrice).toBe(13);

  await open('kahvila-kuura');
  expect([state().cart.bill.size, state().cart.billActualPrice]).toEqual([0, 0]);
});

it('sets up delivery and payment with the first unit, and takes them back with the last', async () => {
  await app.world.control('PATCH', '/shops/tiski2', { disabledPaymentMethods: ['afterpay'] });
  await open();
  const { shopsById, productsById } = state().products;
  const setUp = () => [
    state().cart.options.deliveryTime.selected?.name,
    state().paymentMethods.disabledPaymentMethods,
  ];
  const batch = {
    featureId: PICKUP,
    shop: shopsById.tiski2!,
    product: productsById.lager!,
    billProductsCount: 0,
  };
  store.dispatch(bill.batchAddToCart({ ...batch, optionsStack: [] }));
  expect(setUp()).toEqual([undefined, []]);
  store.dispatch(bill.batchAddToCart({ ...batch, optionsStack: [[], []] }));
  store.dispatch(bill.removeFromCart('tiski2', 'lager'));
  expect(setUp()).toEqual(['Heti', ['afterpay']]);
  store.dispatch(bill.removeFromCart('tiski2', 'lager'));
  expect(setUp()).toEqual([undefined, []]);
});

it('names no event for a code without a market, and drops a coupon of another merchant', async () => {
  store.dispatch(bill.getPromoCodeDiscount('VIITONEN'));
  await until(store, ({ cart }) => cart.promoCode.value);
  const [{ query }] = await app.world.control('GET', '/requests?path=/promocode');
  expect(query).toEqual({ promoCode: 'VIITONEN' });

  await open();
  add('lager');
  await outcomeOf(callbacks => bill.getDiscountCoupons(false, callbacks));
  const offered = state().cart.discountCoupons.find(({ id }) => id === 'etu-kanta-asiakas')!;
  for (const [merchantId, stays] of [
    [state().products.productsById.lager!.merchantId!, true],
    ['toinen', false],
  ] as const) {
    store.dispatch(bill.selectDiscountCoupon({ ...offered, acceptableMerchantIds: [merchantId] }));
    store.dispatch(bill.validateDiscountCoupon());
    expect(!!state().cart.discountCoupon).toBe(stays);
  }
});

it("keeps a scanned seat's lists above the level that is changed", async () => {
  await open();
  const scanned = ['A', '12', '3'];
  const lists = scanned.map(value => [{ value, sortIndex: 1 }]);
  store.dispatch(setScannedValue(scanned, lists));
  store.dispatch(setSeatLevelValue(1, '11'));
  const { seatPath, seatValues } = state().seats;
  expect([seatPath, seatValues.slice(0, 2)]).toEqual([['A', '11', 'DEFAULT'], lists.slice(0, 2)]);
  expect(seatValues[2]!.length).toBeGreaterThan(2);
});

it('brings back seat and address after a restart, but leaves nothing to the next guest', async () => {
  await open();
  ['A', '12', '3'].forEach((value, level) => store.dispatch(setSeatLevelValue(level, value)));
  store.dispatch(confirmSeat());
  store.dispatch(setDeliveryAddress({ streetAddress: 'Jäätie 1' }));
  store.dispatch(setDeliveryAddress({ city: 'Kuuralahti' }));
  await settle();

  await start();
  await open();
  expect(getHeaders(state())['Tavlero-User-Seat']).toBe('A:12:3');
  expect(state().cart.deliveryAddress).toMatchObject({ streetAddress: 'Jäätie 1', city: 'Kuuralahti' });

  add('lager');
  store.dispatch(signOutSuccess());
  const first = createAppStore().getState();
  for (const key of ['cart', 'seats', 'cache', 'market', 'products'] as const)
    expect(state()[key]).toEqual(first[key]);
  expect(seen.map(({ type }) => type)).not.toContain('cart::CLEAR');

  await app.world.control('POST', '/login', { email: 'uusi@esimerkki.test', client: 'phone' });
  await start();
  await settle();
  expect(state().cart.deliveryAddress).toEqual(first.cart.deliveryAddress);
});

it.each([{ status: 500 }, { raw: '<html>' }, { drop: 'before' }, { body: null }])(
  'fails once at %j, and recovers',
  async fault => {
    const fail = (ending: string) =>
      app.world.control('POST', '/next', { path: `/venues/${HALL}${ending}`, ...fault });
    await fail('');
    await expect(open()).rejects.toBeDefined();
    expect(state().cache.venues).toEqual({});

    outliveCache();
    await Promise.all([fail('/productdata'), fail('/seatmap')]);
    await open();
    expect([state().cache.products, state().cache.seats]).toEqual([{}, {}]);
    expect(
      seen
        .map(({ type }) => type)
        .filter(type => type.endsWith('_FAILURE') && type.includes('::'))
        .sort(),
    ).toEqual(['products::GET_PRODUCTS_FAILURE', 'seats::GET_SEATS_FAILURE', 'venue::GET_VENUE_FAILURE']);

    outliveCache();
    await outcomeOf(retryProducts);
    store.dispatch(retrySeats());
    await until(store, ({ seats }) => isSuccess(seats.seatsRequest.status));
    expect(state().seats.venueId).toBe(HALL);
    expect(state().products.shopsById.tiski2).toBeDefined();

    outliveCache();
    const { cache } = state();
    for (const [ending, request] of [
      ['', (callbacks: Callbacks<void>) => getVenue(HALL, callbacks)],
      ['/productdata', retryProducts],
      [
        `/features/${PICKUP}/productdata`,
        (callbacks: Callbacks<unknown>) => getVenueFeature({ venueId: HALL, featureId: PICKUP }, callbacks),
      ],
    ] as const) {
      const told: string[] = [];
      await fail(ending);
      await new Promise(done =>
        store.dispatch(
          request({
            onSuccess: () => done(told.push('success')),
            onFailure: () => done(told.push('failure')),
          }),
        ),
      );
      await settle();
      expect(told).toEqual(['failure']);
      expect(state().cache).toBe(cache);
    }
  },
);

it("caches one feature's products only together with all the others", async () => {
  const loadFeature = () =>
    outcomeOf(callbacks => getVenueFeature({ venueId: HALL, featureId: PICKUP }, callbacks));
  await loadFeature();
  expect([Object.keys(state().products.featuresById), state().cache.products]).toEqual([[PICKUP], {}]);
  await open();
  const all = state().products.products.length;
  await app.world.control('PATCH', '/products/lager', { price: 1 });
  await loadFeature();
  expect(state().cache.products[HALL]?.data.products).toHaveLength(all);
  expect(state().products.productsById.lager?.price).toBe(1);
});

it("finds a chain's tags, rates a venue, and asks about an order", async () => {
  await outcomeOf(callbacks => getVenues({}, callbacks));
  expect(seen.find(({ type }) => type === 'venue::SET_WHOLE_CHAINS_TAGGED')).toMatchObject({
    payload: { 'Kuuralahden areenat': ['URHEILU'] },
  });
  await outcomeOf(callbacks => rateVenue({ venueId: HALL, rating: 4 }, callbacks));
  await outcomeOf(callbacks => getVenueCoupons(HALL, callbacks));

  const orders = state().orderReducer;
  const orderId = orders.get('allOrders').first()!.id;
  expect(
    await outcomeOf(callbacks => orderActions.updateStatusByNotification(orderId, callbacks)),
  ).toMatchObject({
    id: orderId,
  });
  await outcomeOf(callbacks =>
    orderActions.orderReceipt({ orderId, email: 'a+b@esimerkki.test' }, callbacks),
  );
  const [{ query }] = await app.world.control('GET', '/requests?path=/orders/{id}/sendReceipt');
  expect(query).toEqual({ email: 'a+b@esimerkki.test' });

  // Two pushes in a row: neither question ends the other.
  await Promise.all(
    [1, 2].map(() => outcomeOf(callbacks => orderActions.updateStatusByNotification(orderId, callbacks))),
  );
  await outcomeOf(callbacks => orderActions.rateOrder({ orderId, rating: 4 }, callbacks));
  expect(state().orderReducer).toBe(orders);
});
