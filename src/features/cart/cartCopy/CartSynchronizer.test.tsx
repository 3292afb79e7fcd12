import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { ProductRecord, ShopRecord } from '@/api/records';
import { sessionNumber } from '@/core/session/sessionNumber';
import { actionTypes } from '@/core/state/actionTypes';
import { answer as answerOf, testStore } from '@/core/state/testStore';
import { signOut } from '@/features/account/state/userActions';
import { userReducer } from '@/features/account/state/userReducer';
import { mainReducer, setDataSourceInstance } from '@/features/dataSource/state/mainReducer';
import { restoreUserSeatToEvent } from '@/features/seats/state/seatActions';
import { seatReducer } from '@/features/seats/state/seatReducer';
import { selectSubmittedRoute } from '@/features/seats/state/seatSelectors';
import { venuesReducer } from '@/features/venues/state/venuesReducer';
import type { DatabaseValue } from '@/platform/realtimeDatabase/contract';
import { purchase } from '../purchase/purchaseSlice';
import {
  addToCart,
  clearCart,
  setCartRestrictions,
  setDeliveryTime,
  setPromoCodeDiscount,
  synchronizeCart,
  takePrices,
} from '../state/cartActions';
import { cartReducer } from '../state/cartReducer';
import { CartSynchronizer } from './CartSynchronizer';
import type { SyncedCart } from './SyncedCart';

/** Answers a listener only when the test says so. */
const mockDatabase = {
  writes: [] as [path: string, value: DatabaseValue][],
  listeners: {} as Record<string, (value: DatabaseValue) => void>,
};
jest.mock('@/platform/realtimeDatabase/realtimeDatabase', () => ({
  realtimeDatabase: {
    write: async (path: string, value: DatabaseValue) => void mockDatabase.writes.push([path, value]),
    listen: (path: string, listener: (value: DatabaseValue) => void) => {
      mockDatabase.listeners[path] = listener;
      return () => void delete mockDatabase.listeners[path];
    },
  },
}));

let mockStoredElsewhere: (value: string | null) => void;
jest.mock('@/platform/otherTabs/otherTabs', () => ({
  onStoredElsewhere: (_: string, listener: typeof mockStoredElsewhere) => {
    mockStoredElsewhere = listener;
    return () => {};
  },
}));

const beer: ProductRecord = { id: 'beer', name: 'Beer', price: 5 };
const bar: ShopRecord = { id: 'bar', name: 'Bar', deliveryType: 'PICKUP', products: ['beer'] };
const match = { id: 'match', name: 'Match', startTime: 0 };
const COPY = '/user/anna/cart/match';

function start(profile: object | null) {
  mockDatabase.writes = [];
  mockDatabase.listeners = {};
  const store = testStore({
    cartReducer,
    seatReducer,
    mainReducer,
    venuesReducer,
    userReducer,
    purchase,
    sessionNumber,
  });
  const { unmount } = render(
    <Provider store={store}>
      <CartSynchronizer />
    </Provider>,
  );
  const signIn = (user: object) => store.dispatch({ type: actionTypes.SET_USER_PROFILE_DATA, profile: user });
  if (profile) signIn(profile);
  const open = (event = match) => store.dispatch(setDataSourceInstance(event, 'EVENT'));
  open();
  const add = () => {
    store.dispatch({ type: actionTypes.SET_CART_RESTRICTIONS, shop: bar, eventId: 'match' });
    store.dispatch(addToCart(beer, bar));
  };
  const cart = () => store.getState().cartReducer;
  const pieces = () => cart().get('totalItemsCount');
  const answer = (value: DatabaseValue) => mockDatabase.listeners[COPY]!(value);
  const copies = () =>
    mockDatabase.writes.map(([path, value]) => [path, (value as SyncedCart).totalItemsCount]);
  return { store, unmount, signIn, open, add, cart, pieces, answer, copies };
}

const wait = (ms = 1000) => act(() => jest.advanceTimersByTime(ms));
const guest = { id: 'anna', emailVerifiedByUser: false };
const verified = { id: 'anna', emailVerifiedByUser: true };
const otherDevice = {
  restrictions: { shopId: 'bar' },
  syncVersion: 'cart_other',
  summary: 15,
  totalItemsCount: 3,
  products: [{ ...beer, count: 3 }],
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('writes quick changes once, a second after the last one', () => {
  const { add, copies, unmount } = start(guest);
  add();
  wait(900);
  add();
  wait(900);
  expect(copies()).toEqual([]);
  wait(100);
  expect(copies()).toEqual([[COPY, 2]]);
  expect(mockDatabase.listeners).toEqual({});

  add();
  unmount();
  wait();
  expect(copies()).toHaveLength(1);
});

it('has nothing to write after an empty cart was emptied', () => {
  const { store, copies } = start(guest);
  store.dispatch(synchronizeCart());
  store.dispatch(clearCart());
  wait();
  expect(copies()).toEqual([]);
});

it('neither writes nor listens before it knows the guest', () => {
  const { add, copies, signIn } = start(null);
  add();
  wait();
  expect([copies(), mockDatabase.listeners]).toEqual([[], {}]);
  signIn(verified);
  expect(Object.keys(mockDatabase.listeners)).toEqual([COPY]);
});

it('takes over the cart and the seat of another device, and writes nothing back', () => {
  const { store, answer, pieces, copies, add } = start(verified);
  answer({ ...otherDevice, seatsSubmittedRoute: ['A', 1] });
  expect(pieces()).toBe(3);
  expect(store.getState().seatReducer.get('seatSubmitted')).toBe(true);
  wait();
  expect(copies()).toEqual([]);

  add();
  wait();
  const [, ownCopy] = mockDatabase.writes[0]!;
  answer(ownCopy);
  expect([pieces(), copies()]).toEqual([4, [[COPY, 4]]]);
});

it.each<[DatabaseValue, DatabaseValue, object, unknown[]]>([
  [[null, [null, 3]], { 2: 3 }, { 1: { 1: 3 } }, [null, null, 3]],
  [{ bar: [2, null, 1] }, ['A', null, 3], { bar: { 0: 2, 2: 1 } }, ['A', null, 3]],
])(
  'takes the counts %j and the seat %j as they were written',
  (productsCounter, seatsSubmittedRoute, counts, seat) => {
    const { store, answer, cart } = start(verified);
    answer({ ...otherDevice, productsCounter, seatsSubmittedRoute });
    expect([cart().get('productsCounter').toJS(), selectSubmittedRoute(store.getState())]).toEqual([
      counts,
      seat,
    ]);
  },
);

it('keeps what was added while its own copy was on the way back', () => {
  const { answer, pieces, copies, add } = start(verified);
  answer(null);
  add();
  wait();
  add();
  const [, ownCopy] = mockDatabase.writes[0]!;
  answer(ownCopy);
  expect(pieces()).toBe(2);
  wait();
  expect(copies().at(-1)).toEqual([COPY, 2]);
});

it('writes nothing over a copy that it has not read yet', () => {
  const { store, answer, pieces, copies } = start(verified);
  store.dispatch(clearCart());
  store.dispatch(setDeliveryTime('late'));
  wait();
  expect(copies()).toEqual([]);
  answer(otherDevice);
  expect(pieces()).toBe(3);
});

it.each([
  ['already given a version', 1000],
  ['still waiting for one', 0],
])('keeps products that were added before it hears that there is no copy: %s', (_, ms) => {
  const { add, answer, pieces, copies } = start(verified);
  add();
  wait(ms);
  answer(null);
  wait();
  expect([pieces(), copies()]).toEqual([1, [[COPY, 1]]]);
});

it('keeps the cart over the sign-in, in place of what that account once left here', () => {
  const { add, signIn, pieces, copies } = start(guest);
  add();
  wait();
  signIn({ ...verified, id: 'bertta' });
  const path = '/user/bertta/cart/match';
  mockDatabase.listeners[path]!(otherDevice);
  wait();
  expect([pieces(), copies().at(-1)]).toEqual([1, [path, 1]]);

  // From now on the other device has the last word.
  mockDatabase.listeners[path]!({ ...otherDevice, syncVersion: 'cart_later' });
  expect(pieces()).toBe(3);
});

it('makes no version of new prices, which the other device takes from its shop itself', () => {
  const { store, answer, cart, copies } = start(verified);
  answer(otherDevice);
  store.dispatch(takePrices([{ ...beer, price: 6 }]));
  store.dispatch(setCartRestrictions({ ...bar, minimumOrderSum: 20 }));
  wait();
  expect([cart().get('userCartSummary'), copies()]).toEqual([18, []]);
});

it('writes nothing on a device that a sign-out is emptying', () => {
  const { store, add, copies } = start(guest);
  add();
  store.dispatch(answerOf(signOut(), {}));
  wait();
  expect(copies()).toEqual([]);
});

it('keeps a seat that was chosen before it hears that there is no copy', () => {
  const { store, answer } = start(verified);
  store.dispatch(restoreUserSeatToEvent('match', { seatsSubmittedRoute: ['A', 1] }));
  answer(null);
  wait();
  expect(selectSubmittedRoute(store.getState())).toEqual(['A', 1]);
  expect(mockDatabase.writes).toMatchObject([[COPY, { seatsSubmittedRoute: ['A', 1] }]]);
});

it('starts anew at an event without a copy', () => {
  const { store, cart, answer, copies } = start(verified);
  store.dispatch(setDeliveryTime('last'));
  answer(null);
  wait();
  expect([cart().get('deliveryTimeId'), copies()]).toEqual([null, []]);
});

it.each([
  ['there is no copy', null, 'ETU'],
  ['the copy has none', otherDevice, 'ETU'],
  ['the copy has its own', { ...otherDevice, promoCode: 'OWN' }, 'OWN'],
])('loses no discount for the next order when %s, and puts it into no copy', (_, copy, code) => {
  const { store, cart, answer } = start(verified);
  store.dispatch(setPromoCodeDiscount('ETU', { code: 'ETU' }));
  answer(copy as DatabaseValue);
  expect(cart().get('promoCode')).toBe(code);

  wait();
  answer({ syncVersion: 'cart_later' });
  expect(cart().get('promoCode')).toBe('ETU');
  expect(JSON.stringify(mockDatabase.writes)).not.toContain('ETU');
});

it('gives up a waiting discount that another tab has used, and makes no version of that', () => {
  const { store, cart, answer, copies } = start(verified);
  answer(otherDevice);
  store.dispatch(setPromoCodeDiscount('ETU', { code: 'ETU' }, true));
  wait();
  act(() => mockStoredElsewhere(null));
  wait();
  expect([cart().get('promoCode'), copies()]).toEqual([null, []]);

  store.dispatch(setPromoCodeDiscount('OWN', { code: 'OWN' }));
  act(() => mockStoredElsewhere(null));
  expect(cart().get('promoCode')).toBe('OWN');
});

it('listens to the event that the guest is at, until the guest signs out', () => {
  const { store, open, signIn } = start(verified);
  open({ ...match, name: 'Match, delayed' });
  expect(Object.keys(mockDatabase.listeners)).toEqual([COPY]);
  open({ ...match, id: 'concert' });
  expect(Object.keys(mockDatabase.listeners)).toEqual(['/user/anna/cart/concert']);
  signIn(guest);
  expect(mockDatabase.listeners).toEqual({});
  signIn(verified);
  store.dispatch(setDataSourceInstance(null, 'EVENT'));
  expect(mockDatabase.listeners).toEqual({});
});
