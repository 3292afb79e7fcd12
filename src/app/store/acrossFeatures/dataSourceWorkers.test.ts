import type { EventRecord, ProductRecord, ShopRecord, VenueRecord } from '@/api/records';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import { config } from '@/core/config/config';
import { reloadApp } from '@/core/navigation/uiReducer';
import type { AppStore } from '@/core/state/hooks';
import { setUserProfileData } from '@/features/account/state/profileActions';
import { keepCartCopy } from '@/features/cart/cartCopy/keepCartCopy';
import { addToCart, setDeliveryTime, setPromoCodeDiscount } from '@/features/cart/state/cartActions';
import { selectCartLines, selectDeliveryTimeId, selectPromoCode } from '@/features/cart/state/cartSelectors';
import { loadSingleFeature } from '@/features/dataSource/state/featureActions';
import { selectFeatureToProducts, selectProducts } from '@/features/dataSource/state/featureSelectors';
import { setCurrentEvent, starCurrentEvent } from '@/features/dataSource/state/mainReducer';
import { selectDataSource, selectDataSourceType } from '@/features/dataSource/state/mainSelectors';
import { openDataSource } from '@/features/dataSource/state/openDataSource';
import { loadEventByUrl, setEvents } from '@/features/events/state/eventsActions';
import { setSelectedItem, submitSeat } from '@/features/seats/state/seatActions';
import { selectSubmittedRoute } from '@/features/seats/state/seatSelectors';
import { setVenue, starVenue } from '@/features/venues/state/venuesActions';
import { selectVenue } from '@/features/venues/state/venuesSelectors';
import { realtimeDatabase } from '@/platform/realtimeDatabase/realtimeDatabase';

const match: EventRecord = { id: 'match', name: 'Match', startTime: 0 };
const arena: VenueRecord = { id: 'arena', name: 'Arena' };
const fullArena = { ...arena, city: 'Turku' };
/** An event with a venue's id. */
const gala: EventRecord = { id: 'arena', name: 'Gala', startTime: 0 };
const beer: ProductRecord = { id: 'beer', name: 'Beer', price: 5 };
const bar: ShopRecord = { id: 'bar', name: 'Bar', deliveryType: 'SEAT', products: ['beer'] };

const answers: Record<string, unknown> = {
  '/events/match/productdata': { products: [beer], features: [{ featureId: 'food', categories: [bar] }] },
  '/events/match/productcategories?type=food': [bar],
  '/events/match/seatmap': { levelNames: ['Row'], values: { values: ['A', 'B'] } },
  '/events/arena/productdata': { products: [], features: [] },
  '/findevent?url=gala': { ...gala, deliveryFee: 3 },
  '/venues/arena': fullArena,
  '/venues/arena/productdata': { products: [{ ...beer, id: 'wine' }], features: [] },
  '/profile/venuedata': { venueId: 'arena', starred: true },
};

let store: AppStore;
let requests: string[];
/** The answer to this request waits until the test lets it go. */
let late: { path: string; arrive: () => void };
let stopCopies: () => void;
let guests = 0;

const state = () => store.getState();
const pass = (ms = 100) => jest.advanceTimersByTimeAsync(ms);
async function open(...[record, type]: Parameters<typeof openDataSource>) {
  requests = [];
  store.dispatch(openDataSource(record, type));
  await pass();
}
const source = () => [selectDataSourceType(state()), selectDataSource(state())];
const offered = () => selectProducts(state()).map(({ id }) => id);

beforeEach(() => {
  jest.useFakeTimers();
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  requests = [];
  late = { path: '', arrive: () => {} };
  global.fetch = jest.fn(async (url: string) => {
    const path = url.replace(config.apiUrl, '');
    requests.push(path);
    if (path === late.path) await new Promise<void>(resolve => (late.arrive = resolve));
    return { status: 200, json: async () => answers[path] ?? {} };
  }) as never;
  store = createAppStore();
  stopCopies = keepCartCopy(store);
  store.dispatch(
    setUserProfileData({ id: `guest${++guests}`, email: 'aino@esimerkki.test', emailVerifiedByUser: true }),
  );
});
afterEach(() => {
  store.dispatch(reloadApp());
  stopCopies();
  jest.useRealTimers();
});

it('begins with an empty cart at another place, and with the cart and seat left there on coming back', async () => {
  await open(match, 'EVENT');
  expect(requests).toEqual(['/events/match/productdata', '/events/match/seatmap']);
  const order = [
    addToCart(beer, bar),
    setPromoCodeDiscount('FIVE', { code: 'FIVE', totalDiscountPrice: 5 }),
    setDeliveryTime('pause'),
    setSelectedItem(0, 'B'),
    submitSeat(),
  ];
  order.forEach(store.dispatch);
  await pass(1000);
  const cart = () => [
    selectCartLines(state()).map(({ id }) => id),
    selectPromoCode(state()),
    selectDeliveryTimeId(state()),
    selectSubmittedRoute(state()),
  ];
  const filled = [['beer'], 'FIVE', 'pause', ['B']];
  expect(cart()).toEqual(filled);

  await open(arena, 'VENUE');
  expect(requests).toEqual(['/venues/arena', '/venues/arena/productdata', '/venues/arena/seatmap']);
  expect([...cart(), offered()]).toEqual([[], null, null, [], ['wine']]);
  expect(source()).toEqual(['VENUE', fullArena]);
  await pass(2000);

  await open(match, 'EVENT');
  expect(source()).toEqual(['EVENT', match]);
  expect([...cart(), offered()]).toEqual([...filled, ['beer']]);
});

it('begins with an empty cart for a guest without a verified address too, whose seats stay', async () => {
  store.dispatch(setUserProfileData({ id: `guest${guests}`, email: null }));
  await open(match, 'EVENT');
  [addToCart(beer, bar), setSelectedItem(0, 'A'), submitSeat()].forEach(store.dispatch);
  await open(arena, 'VENUE');
  expect([selectCartLines(state()), selectSubmittedRoute(state())]).toEqual([[], []]);
  await open(match, 'EVENT');
  expect(selectSubmittedRoute(state())).toEqual(['A']);
});

it("keeps the seat of another device's cart when only the question for it stays unanswered", async () => {
  const copy = { syncVersion: 'cart_other', seatsSubmittedRoute: ['B'] };
  await realtimeDatabase.write(`/user/guest${guests}/cart/match`, copy);
  jest.spyOn(realtimeDatabase, 'read').mockReturnValueOnce(new Promise(() => {}));
  await open(match, 'EVENT');
  await pass(5000);
  expect(selectSubmittedRoute(state())).toEqual(['B']);
});

it("sells nothing of the last place's while the next one's shops are on their way", async () => {
  await open(match, 'EVENT');
  expect([offered(), selectFeatureToProducts(state())]).toEqual([['beer'], { food: [bar] }]);

  late.path = '/events/match/productcategories?type=food';
  store.dispatch(loadSingleFeature('match', 'food', { id: 'food', name: 'Food', type: 'core/products' }));
  const { arrive } = late;
  late.path = '/events/arena/productdata';
  await open(gala, 'EVENT');
  arrive();
  await pass();
  expect([offered(), selectFeatureToProducts(state())]).toEqual([[], {}]);
});

it.each([
  ['looked at a place with an empty cart', false, false],
  ['left a filled cart for the menu', true, true],
])(
  'a discount for the next order waits for its first product: typed in by who %s',
  async (_, isFilled, waits) => {
    await open(match, 'EVENT');
    if (isFilled) store.dispatch(addToCart(beer, bar));
    store.dispatch(setPromoCodeDiscount('ETU', { code: 'ETU', totalDiscountPrice: 3 }, waits));
    for (const place of [arena, gala]) {
      await pass(1000);
      await open(place, place === arena ? 'VENUE' : 'EVENT');
      expect(selectPromoCode(state())).toBe('ETU');
    }
    store.dispatch(addToCart(beer, bar));
    await pass(1000);
    await open(match, 'EVENT');
    expect(selectPromoCode(state())).toBeNull();
    await open(gala, 'EVENT');
    expect(selectPromoCode(state())).toBe('ETU');
  },
);

it('asks nothing for a place that the guest left at once', async () => {
  store.dispatch(openDataSource(match, 'EVENT'));
  await open(gala, 'EVENT');
  expect(requests).toEqual(['/events/arena/productdata', '/events/arena/seatmap']);
});

it('loads nothing where the guest is already', async () => {
  await open(match, 'EVENT');
  await open({ ...match }, 'EVENT');
  expect(requests).toEqual([]);
});

it.each(['/venues/arena', '/venues/arena/productdata'])(
  'is not called back by a late answer of %s',
  async path => {
    late.path = path;
    await open(arena, 'VENUE');
    await open(gala, 'EVENT');
    late.arrive();
    await pass();
    expect([source(), offered()]).toEqual([['EVENT', gala], []]);
  },
);

it('shows the newest record that is known of an event', async () => {
  await open(match, 'EVENT');
  store.dispatch(starCurrentEvent(true));
  await open(arena, 'VENUE');
  await open(match, 'EVENT');
  expect(source()).toEqual(['EVENT', { ...match, starred: true }]);

  await open(arena, 'VENUE');
  store.dispatch(setEvents([{ ...match, deliveryFee: 2 }]));
  await open(match, 'EVENT');
  expect(source()).toEqual(['EVENT', { ...match, deliveryFee: 2 }]);

  // Only a link finds this one.
  await open(gala, 'EVENT');
  store.dispatch(loadEventByUrl('gala'));
  await open(gala, 'EVENT');
  expect(source()).toEqual(['EVENT', { ...gala, deliveryFee: 3 }]);
});

it('keeps up with newer records, and ends only with its own event', async () => {
  await open(match, 'EVENT');
  store.dispatch(starCurrentEvent(true));
  expect(source()).toEqual(['EVENT', { ...match, starred: true }]);

  await open(arena, 'VENUE');
  store.dispatch(setCurrentEvent(null));
  expect(source()).toEqual(['VENUE', fullArena]);

  await open(match, 'EVENT');
  store.dispatch(setCurrentEvent(null));
  expect(source()).toEqual([null, null]);
});

it('opens a venue without a request for half a minute, as it was and with its new star', async () => {
  await open(arena, 'VENUE');
  store.dispatch(starVenue('arena', true));
  await pass();
  await open(match, 'EVENT');
  store.dispatch(setVenue(null));
  await open(arena, 'VENUE');
  expect(requests).not.toContain('/venues/arena');
  expect(selectVenue(state())).toEqual({ ...fullArena, starred: true });

  await open(match, 'EVENT');
  await pass(30_000);
  await open(arena, 'VENUE');
  expect(requests).toContain('/venues/arena');
});
