import { applyMiddleware, createStore, type Middleware } from 'redux';
import { PRODUCT_SOURCE_ENTITY } from '@/core/helpers/featureTypes';
import { routeTo } from '@/core/navigation/routeTo';
import { reloadApp } from '@/core/navigation/uiReducer';
import { fetchPlainly } from '@/core/requests/fetchPlainly';
import { path, serverUrl } from '@/core/requests/path';
import { requestResolverMiddleware } from '@/core/requests/requestResolverMiddleware';
import { getStartData, manageTokens } from '@/core/session/appActions';
import { signOutSuccess } from '@/core/session/authActions';
import type { AppAction } from '@/core/state/Actions';
import type { AppStore } from '@/core/state/hooks';
import { RequestStatus } from '@/core/state/outcomes/requestStatus';
import type { RootState } from '@/core/state/RootState';
import { getUserProfile } from '@/features/account/state/profileActions';
import { selectUserProfile } from '@/features/account/state/profileSelectors';
import { getUserProfileData, signOut } from '@/features/account/state/userActions';
import { consumeCoupon } from '@/features/coupons/state/couponActions';
import { selectCoupons } from '@/features/coupons/state/couponsSelectors';
import { loadProductsData } from '@/features/dataSource/state/featureActions';
import { setDataSourceInstance } from '@/features/dataSource/state/mainReducer';
import * as events from '@/features/events/state/eventsActions';
import { cancelMembership, getMembershipItems } from '@/features/membership/state/membershipActions';
import {
  getMarketingMessage,
  getMarketingMessages,
} from '@/features/messages/state/marketingMessagesActions';
import {
  selectMarketingMessage,
  selectMarketingMessages,
} from '@/features/messages/state/marketingMessagesReducer';
import { getUserAllOrders } from '@/features/orders/state/orderActions';
import { getCreditCards } from '@/features/payments/state/creditCardActions';
import { getPaymentMethods } from '@/features/payments/state/paymentMethodActions';
import {
  getAllStampCards,
  getStampCardsPage,
  updateStampCard,
} from '@/features/stampCards/state/stampCardsActions';
import { selectStampCards } from '@/features/stampCards/state/stampCardsSelectors';
import { selectTickets } from '@/features/tickets/state/ticketsSelectors';
import * as venues from '@/features/venues/state/venuesActions';
import { fakeAlert } from '@/platform/alert/alert.fake';
import { storage } from '@/platform/storage/storage';
import { fakeStorage } from '@/platform/storage/storage.fake';
import { removeTicket } from '../shell/toolbar/removeTicket';
import { fillStore } from '../start/fillStore';
import { loadStartData, startTestApp, until } from '../testApp';
import { createAppStore } from './createAppStore';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.mock('@/platform/alert/alert', () => require('@/platform/alert/alert.fake'));

const REGULAR = 'vakio@esimerkki.test';
const MATCH = 'revontulet-korpit';
const HALLA = 'ravintola-halla';

let app: Awaited<ReturnType<typeof startTestApp>>;
let realFetch: typeof fetch;
let store: AppStore;

const settle = () => new Promise(resolve => setTimeout(resolve));
const answerWith = (body: unknown) => {
  global.fetch = (async () => ({ status: 200, json: async () => body })) as never;
};

beforeAll(async () => {
  app = await startTestApp();
  realFetch = global.fetch;
});
afterAll(() => app.close());

beforeEach(async () => {
  global.fetch = realFetch;
  fakeStorage.reset();
  await app.world.control('POST', '/login', { email: REGULAR, client: 'phone' });
  store = createAppStore();
  store.dispatch(manageTokens('phone', null));
  await fillStore(store.dispatch, await loadStartData(store));
  await until(store, state => state.orderReducer.get('allOrders').size);
});

describe('a sign-out', () => {
  /** What names the guest: their id, address, cards and orders. */
  function tracesOf({ user, paymentMethods, orderReducer }: RootState) {
    const records = [user.profile, ...paymentMethods.paymentMethods, ...orderReducer.get('allOrders')];
    return [REGULAR, ...records.map(({ id }) => `"${id}"`)];
  }

  async function leave() {
    answerWith({});
    await store.dispatch(signOut());
    await storage.multiRemove(await storage.getAllKeys());
    store.dispatch(reloadApp());
    store.dispatch(signOutSuccess());
    await settle();
  }

  it('leaves no profile, card, order or user token in any slice', async () => {
    const traces = tracesOf(store.getState());
    const slicesWithTraces = () =>
      Object.entries(store.getState())
        .filter(([, slice]) => traces.some(trace => JSON.stringify(slice).includes(trace)))
        .map(([name]) => name);
    expect(slicesWithTraces()).toEqual(
      expect.arrayContaining(['app', 'user', 'userReducer', 'cartReducer', 'paymentMethods', 'orderReducer']),
    );
    await leave();
    expect(slicesWithTraces()).toEqual([]);
  });

  it.each(['answer', 'failure'])('drops the late %s on every path, and leaves no loader', async kind => {
    const held: Promise<Response>[] = [];
    let release = () => {};
    const released = new Promise<void>(resolve => (release = resolve));
    global.fetch = async (url, options) => {
      const answer = realFetch(url, options);
      held.push(answer);
      await released;
      return kind === 'answer' ? answer : Promise.reject(new Error('No connection'));
    };
    const told = jest.fn();
    const callbacks = { onSuccess: told, onFailure: told };
    store.dispatch(getStartData(callbacks));
    store.dispatch(getUserProfile(callbacks));
    store.dispatch(getPaymentMethods(callbacks));
    store.dispatch(getUserProfileData());
    store.dispatch(getCreditCards());
    store.dispatch(getUserAllOrders());
    const id = store.getState().orderReducer.get('allOrders').first()!.id;
    const url = serverUrl(path`/orders/${id}`);
    void fetchPlainly(store, { url, method: 'GET', successCallback: told, errorCallback: told });
    await Promise.all(held);

    await leave();
    const [state, keys] = [store.getState(), await storage.getAllKeys()];
    release();
    await settle();

    expect(store.getState() === state).toBe(true);
    expect(await storage.getAllKeys()).toEqual(keys);
    expect(told).not.toHaveBeenCalled();
    expect(state.paymentMethods.paymentMethodsRequest.status).toBe(RequestStatus.IDLE);
    expect(state.app.startDataRequest.status).toBe(RequestStatus.IDLE);

    global.fetch = realFetch;
    store.dispatch(manageTokens('next phone', null));
    expect((await loadStartData(store)).user.email).toBeNull();
  });
});

describe.each([null, { message: 'ok' }, [null], 'ok'])('the reply %j', reply => {
  type Case = [() => AppAction, (state: RootState) => unknown];
  const eventList = ({ eventsReducer: slice }: RootState) => [
    slice.get('allEvents'),
    slice.get('eventsPageLoading'),
  ];
  const cardList = ({ stampCards: slice }: RootState) => [
    slice.get('stampCards'),
    slice.get('stampCardsPageLoading'),
    slice.get('getStampCardsRequest'),
  ];
  const cases: Case[] = [
    [() => events.getAllEvents(), eventList],
    [() => events.loadEventsPage(0), eventList],
    [
      () => venues.loadVenuesPage(0),
      ({ venuesReducer: slice }) => [slice.get('allVenues'), slice.get('venuesPageLoading')],
    ],
    [
      () => venues.loadVenue(HALLA),
      ({ venuesReducer: slice }) => [slice.get('venue'), slice.get('venueRequest')],
    ],
    [() => getAllStampCards(), cardList],
    [() => getStampCardsPage(0), cardList],
    [
      () => loadProductsData(MATCH, PRODUCT_SOURCE_ENTITY.EVENT),
      ({ featureReducer: slice }) => [slice.get('products'), slice.get('productsLoading')],
    ],
    [
      getMembershipItems,
      ({ membershipReducer: slice }) => [slice.get('memberships'), slice.get('membershipsLoading')],
    ],
    [getUserAllOrders, state => state.orderReducer.get('allOrders')],
    [getUserProfileData, state => state.userReducer.get('profile')],
    [getUserProfile, ({ user, app }) => [user.profile, user.getProfileRequest, app.userToken]],
    [getStartData, ({ app }) => app.startDataRequest.data],
  ];

  it('fails its request: the old data stay, and no loader', async () => {
    const { eventsReducer, venuesReducer } = store.getState();
    store.dispatch(venues.setVenue(venuesReducer.get('allVenues').find(({ id }) => id === HALLA)!));
    store.dispatch(
      setDataSourceInstance(
        eventsReducer.get('allEvents').find(({ id }) => id === MATCH)!,
        'EVENT',
      ),
    );
    for (const [request] of cases) if ('url' in request()) await store.dispatch(request());

    answerWith(reply);
    for (const [request, read] of cases) {
      const { type } = request();
      const before = read(store.getState());
      store.dispatch(request());
      await settle();
      expect({ [type]: read(store.getState()) }).toEqual({ [type]: before });
    }
    await store.dispatch(events.loadEventByUrl('feldraven://event/1'));
    expect(store.getState().eventsReducer.get('loadedEventByUrlError')).toBeTruthy();
  });
});

it('takes numbers for ids', async () => {
  const read = () => {
    const state = store.getState();
    return {
      tickets: selectTickets(state)[0]!,
      coupons: selectCoupons(state).find(({ type, releaseTime }) => type === 'onetime' && !releaseTime)!,
      stampcards: selectStampCards(state)[0]!,
      memberships: selectUserProfile(state).membership!,
      messages: selectMarketingMessages(state).data[0]!,
    };
  };
  const renew = async () => {
    await fillStore(store.dispatch, await loadStartData(store));
    await store.dispatch(getMarketingMessages());
  };
  await renew();
  const kinds = Object.entries(read());
  for (const [index, [kind, { id }]] of kinds.entries())
    await app.world.control('PATCH', `/${kind}/${id}?client=phone`, { id: index, campaignId: index });
  await renew();

  const { tickets, coupons, stampcards, memberships, messages } = read();
  expect([tickets, coupons, stampcards, memberships, messages].map(({ id }) => id)).toEqual([0, 1, 2, 3, 4]);
  await app.world.control('PATCH', '/stampcards/2', { stampCount: 1 });
  await store.dispatch(consumeCoupon(coupons.id));
  await store.dispatch(updateStampCard(stampcards.id));
  await store.dispatch(cancelMembership(memberships.id));
  await store.dispatch(getMarketingMessage(messages.campaignId));
  removeTicket(store, {
    route: routeTo('TicketView', { ticket: tickets }),
    navigator: { getCurrentRoutes: () => [] },
  } as never);
  fakeAlert.shown!.answer(fakeAlert.shown!.buttons.at(-1));
  await until(store, state => !selectTickets(state).some(({ id }) => id === tickets.id));

  expect(read()).toMatchObject({
    stampcards: { id: 2, stampCount: 1 },
    memberships: { id: 3, recurringActive: false },
  });
  expect(selectCoupons(store.getState()).find(({ id }) => id === coupons.id)).toHaveProperty('consumeTime');
  expect(selectMarketingMessage(store.getState()).data).toMatchObject({ campaignId: 4 });
});

it.each([
  ['a slice', ['ASK_FAILURE']],
  ['a screen', ['ASK_SUCCESS']],
])('when %s throws at a reply, the slices take %j', async (thrower, taken) => {
  const reported = jest.spyOn(console, 'error').mockImplementation();
  const refuse = (who: string, type?: string) => {
    if (who === thrower && type === 'ASK_SUCCESS') throw new Error('Unreadable');
  };
  const log = createStore(
    (seen: string[] = [], { type }: { type: string }) => {
      refuse('a slice', type);
      return type.startsWith('ASK') ? [...seen, type] : seen;
    },
    applyMiddleware(...([requestResolverMiddleware] as unknown as Middleware[])),
  );
  log.subscribe(() => refuse('a screen', log.getState().at(-1)));
  answerWith({});
  const ask = {
    type: 'ASK',
    request: fetch('/'),
    isRSAA: true,
    SUCCESS: 'ASK_SUCCESS',
    FAILURE: 'ASK_FAILURE',
  };
  await log.dispatch(ask);
  expect(log.getState()).toEqual(taken);
  reported.mockRestore();
});
