import { manageTokens } from '@/core/session/appActions';
import type { AppAction } from '@/core/state/Actions';
import type { AppStore } from '@/core/state/hooks';
import type { RootState } from '@/core/state/RootState';
import { getUserProfile, saveUserProfile } from '@/features/account/state/profileActions';
import { getUserDiscountAccount, selectUserProfile } from '@/features/account/state/profileSelectors';
import { getUserProfileData } from '@/features/account/state/userActions';
import { getPromoCode } from '@/features/cart/state/cartActions';
import { selectPromoCode } from '@/features/cart/state/cartSelectors';
import { consumeCoupon, getAllCoupons } from '@/features/coupons/state/couponActions';
import { selectCoupons } from '@/features/coupons/state/couponsSelectors';
import { selectFeatureToProducts, selectSeatOffer } from '@/features/dataSource/state/featureSelectors';
import { getSelectedEntityId } from '@/features/dataSource/state/mainSelectors';
import { openDataSource } from '@/features/dataSource/state/openDataSource';
import { reloadProducts } from '@/features/dataSource/state/productsSource';
import { selectEvents } from '@/features/events/state/eventsSelectors';
import { loadOpeningGoal, setPlayer } from '@/features/matchday/state/matchdayActions';
import { selectGuess } from '@/features/matchday/state/matchdaySelectors';
import { cancelMembership } from '@/features/membership/state/membershipActions';
import { createPnProcessor } from '@/features/notifications/service/createPnProcessor';
import type { QueuedPush } from '@/features/notifications/state/pushNotificationReducer';
import { getUserActiveOrders } from '@/features/orders/state/orderActions';
import { selectActiveOrders } from '@/features/orders/state/orderSelectors';
import { getCreditCards, removeCreditCard } from '@/features/payments/state/creditCardActions';
import { loadSeatsData, setSelectedItem, submitSeat } from '@/features/seats/state/seatActions';
import { applyStartData } from '@/features/signIn/state/applyStartData';
import { consumeTicket, getAllTickets } from '@/features/tickets/state/ticketActions';
import { selectTickets } from '@/features/tickets/state/ticketsSelectors';
import { loadVenue, setVenue, starVenue } from '@/features/venues/state/venuesActions';
import { selectVenue, selectVenues } from '@/features/venues/state/venuesSelectors';
import type { LoggedRequest } from '../../../demo/state/Demo';
import { fillStore } from '../start/fillStore';
import { loadStartData, startTestApp } from '../testApp';
import { createAppStore } from './createAppStore';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));

const MATCH = 'revontulet-korpit';
const HALLA = 'ravintola-halla';

let app: Awaited<ReturnType<typeof startTestApp>>;
let store: AppStore;
let underWay = 0;

beforeAll(async () => {
  app = await startTestApp();
  const ask = global.fetch;
  global.fetch = (...request) => {
    underWay += 1;
    return ask(...request).finally(() => (underWay -= 1));
  };
});
afterAll(() => app.close());

afterEach(() => app.world.control('POST', '/release', {}));

beforeEach(async () => {
  await app.world.control('POST', '/reset', {});
  await app.world.control('POST', '/login', { email: 'vakio@esimerkki.test', client: 'phone' });
  store = createAppStore();
  store.dispatch(manageTokens('phone', null));
  await fillStore(store.dispatch, await loadStartData(store));
  send(
    openDataSource(
      selectEvents(store.getState()).find(({ id }) => id === MATCH)!,
      'EVENT',
    ),
  );
  await quiet();
});

const pause = (ms = 5) => new Promise(resolve => setTimeout(resolve, ms));
async function quiet(rest = 0) {
  do await pause();
  while (underWay > rest);
  await pause();
}

const send = (action: AppAction) => void store.dispatch(action);
/** As the older push layer takes it. */
const push = (payload: object) =>
  createPnProcessor(store)({ data: { tavlero: { pnId: 'n1', ...payload } } } as QueuedPush);

const myself = () => selectUserProfile(store.getState());
const balance = () => getUserDiscountAccount(store.getState());
async function credit() {
  const discountAccount = [{ currencyCode: 'EUR', balance: 99, runningNumber: 99 }];
  await app.world.control('PATCH', `/users/${myself().id}`, { discountAccount });
  push({ type: 'discountaccount', discountAccount });
}

const activeOrder = () => selectActiveOrders(store.getState())[0]!;
async function orderIsReady() {
  const { id: orderId, statuses } = await app.world.control('POST', `/orders/${activeOrder().id}/status`, {
    code: 'ready',
  });
  push({ type: 'orderstatus', orderStatus: { ...statuses[0], orderId } });
}

async function takeSeat(...seat: (string | number)[]) {
  await store.dispatch(loadSeatsData(MATCH));
  seat.forEach((item, level) => send(setSelectedItem(level, item)));
  send(submitSeat());
  void reloadProducts(store, true);
}
const usable = (state: RootState) =>
  selectTickets(state).find(({ consumable, consumed }) => consumable && !consumed)!;

type Crossing = [
  fact: string,
  path: string,
  read: () => unknown,
  newer: () => unknown,
  see: (state: RootState) => unknown,
];

const crossings: Crossing[] = [
  ['the new balance', '/profile', () => send(getUserProfile()), credit, balance],
  ['the new balance', '/profile', () => send(getUserProfileData()), credit, balance],
  [
    'the new balance',
    '/initialdata',
    () =>
      loadStartData(store).then(
        data => applyStartData(store.dispatch, data),
        () => {},
      ),
    credit,
    balance,
  ],
  [
    'a used ticket',
    '/tickets',
    () => send(getAllTickets()),
    () => send(consumeTicket(usable(store.getState()).id)),
    state => selectTickets(state).map(({ consumed }) => consumed),
  ],
  [
    'a used coupon',
    '/coupons',
    () => send(getAllCoupons()),
    () => send(consumeCoupon(selectCoupons(store.getState())[0]!.id)),
    state => selectCoupons(state)[0]!.consumeTime,
  ],
  [
    'the end of a membership',
    '/profile',
    () => send(getUserProfile()),
    () => send(cancelMembership(myself().membership!.id)),
    () => myself().membership,
  ],
  [
    'a ready order',
    '/activeorders',
    () => send(getUserActiveOrders()),
    orderIsReady,
    () => activeOrder().statuses[0]?.code,
  ],
  [
    'a removed card',
    '/paymentmethods',
    () => send(getCreditCards()),
    () => send(removeCreditCard('kortti-visa')),
    state => state.cartReducer.get('creditCards'),
  ],
  [
    'a saved profile',
    '/profile',
    () => send(getUserProfile()),
    () => send(saveUserProfile({ ...myself(), firstName: 'Uusi' })),
    () => myself().firstName,
  ],
  [
    'a guess',
    '/events/{id}/openinggoal',
    () => send(loadOpeningGoal(MATCH)),
    () => send(setPlayer(MATCH, { playerId: 'x', minutes: 1, seconds: 2 })),
    selectGuess,
  ],
  [
    'a star',
    '/venues/{id}',
    () => {
      send(setVenue(selectVenues(store.getState()).find(({ id }) => id === HALLA)!));
      send(loadVenue(HALLA));
    },
    () => send(starVenue(HALLA, false)),
    state => selectVenue(state)?.starred,
  ],
  [
    "the next event's cart",
    '/promocode',
    () => send(getPromoCode('VIITONEN', MATCH)),
    () =>
      send(
        openDataSource(
          selectEvents(store.getState()).find(({ id }) => id !== MATCH)!,
          'EVENT',
        ),
      ),
    state => [getSelectedEntityId(state), selectPromoCode(state)],
  ],
  [
    'the goods of a new seat',
    '/events/{id}/productdata',
    () => takeSeat('A', 12, 7),
    () => takeSeat('D', 1, 1),
    state => [selectFeatureToProducts(state), selectSeatOffer(state)?.seat],
  ],
];

// Each answer is made before the newer thing happens, and comes after it.
describe.each([
  ['', {}],
  [', and then refuses', { status: 503, times: 9 }],
])('when the answer is late%s', (_, then) => {
  it.each(crossings)('the app keeps %s: %s', async (_, path, read, newer, see) => {
    const seen = () => JSON.stringify(see(store.getState()));
    const before = seen();
    await app.world.control('POST', '/next', { method: 'GET', path, held: true });
    void read();
    while (!(await isHeld(path))) await pause();
    await newer();
    await quiet(1);
    const after = seen();
    expect(after).not.toBe(before);
    if ('status' in then) await app.world.control('POST', '/next', { method: 'GET', path, ...then });
    await app.world.control('POST', '/release', {});
    await quiet();
    expect(seen()).toBe(after);
  });
});

async function isHeld(path: string) {
  const sent: LoggedRequest[] = await app.world.control('GET', `/requests?path=${path}`);
  return sent.some(({ fault }) => fault);
}
