import { setRoute } from '@/core/navigation/routerReducer';
import { routeTo } from '@/core/navigation/routeTo';
import { isBehind } from '@/core/requests/isBehind';
import { getStartData } from '@/core/session/appActions';
import { getAppStartData, getUserToken } from '@/core/session/selectors';
import { setUserProfileData } from '@/features/account/state/profileActions';
import { loadCouponsPage, setCoupons } from '@/features/coupons/state/couponActions';
import { selectCoupons } from '@/features/coupons/state/couponsSelectors';
import { getStampCardsPage, setStampCardsList } from '@/features/stampCards/state/stampCardsActions';
import { selectStampCards } from '@/features/stampCards/state/stampCardsSelectors';
import { fakeConnectivity } from '@/platform/connectivity/connectivity.fake';
import { startOfflineApp, testGuest } from '../testOfflineApp';
import { keepUp } from './catchUp';

const MINUTE = 60_000;
let stop: () => void;
const isQuestion = (line: string) => line.startsWith('GET /initialdata');

/** The last start had no data, and the guest has left its error page by the menu. */
function fallBehind(replies: Record<string, unknown> = {}) {
  const app = startOfflineApp(replies);
  stop = keepUp(app.store);
  app.store.dispatch(setRoute(routeTo('TicketsPage')));
  isBehind.set(true);
  return { ...app, questions: () => app.takeLines().filter(isQuestion).length };
}

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  jest.useFakeTimers();
  isBehind.set(false);
});
afterEach(() => {
  stop();
  jest.useRealTimers();
});

it('gives a platform that is down more and more time, whatever the guest does meanwhile', async () => {
  const { store, questions } = fallBehind();
  let listeners = 0;
  const { subscribe } = store;
  store.subscribe = listener => {
    const end = subscribe(listener);
    listeners += 1;
    return () => {
      listeners -= 1;
      end();
    };
  };
  await pass(10_000);
  expect(questions()).toBe(1);
  for (let minute = 0; minute < 60; minute++) {
    store.dispatch(setRoute(routeTo(minute % 2 ? 'TicketsPage' : 'NetworkError')));
    store.dispatch(setRoute(routeTo('OrdersListPage')));
    fakeConnectivity.set('none');
    fakeConnectivity.set('wifi');
    await pass(MINUTE);
  }
  const asked = questions();
  expect(asked).toBeGreaterThan(12);
  expect(asked).toBeLessThan(30);
  expect(listeners).toBeLessThan(2);
});

it('asks soon after the signal is back, however long it was away', async () => {
  const { store, replies, questions } = fallBehind();
  fakeConnectivity.set('none');
  await pass(60 * MINUTE);
  expect(questions()).toBe(0);
  replies['GET /initialdata'] = { user: testGuest };
  fakeConnectivity.set('wifi');
  await pass(10_000);
  expect(getAppStartData(store.getState())?.user.id).toBe('guest');
  await pass(60 * MINUTE);
  expect(questions()).toBe(1);
});

it('asks soon again once a start has shown that the platform is back', async () => {
  const { store, replies, questions } = fallBehind();
  await pass(60 * MINUTE);
  replies['GET /initialdata'] = { user: testGuest };
  isBehind.set(false);
  store.dispatch(getStartData());
  await pass(1000);
  questions();
  isBehind.set(true);
  await pass(10_000);
  expect(questions()).toBe(1);
});

it.each([
  [423, 'appUnlockRequired'],
  [426, 'appUpdateRequired'],
] as const)('ends at a %i, which has a page of its own', async (status, flag) => {
  const { store, questions } = fallBehind();
  global.fetch = jest.fn(async () => ({ status, json: async () => ({ status }) }) as Response);
  await pass(60 * MINUTE);
  expect(global.fetch).toHaveBeenCalledTimes(1);
  expect(store.getState().errorReducer.get(flag)).toBe(true);
  expect(questions()).toBe(0);
});

it('leaves an account alone that has signed in while the answer for the unknown guest was on its way', async () => {
  const late = new Promise(resolve => setTimeout(resolve, 20_000, { user: testGuest }));
  const { store, replies } = fallBehind({ 'GET /initialdata': late });
  await pass(15_000);
  const account = { ...testGuest, id: 'account', emailVerifiedByUser: true };
  store.dispatch(setUserProfileData(account));
  await pass(6_000);
  expect(store.getState().user.profile.id).toBe('account');
  replies['GET /initialdata'] = { user: account };
  await pass(MINUTE);
  expect(getUserToken(store.getState())).toBe('account');
});

it('keeps the pages of coupons and stamp cards that were loaded', async () => {
  const page = (...ids: string[]) => ({ items: ids.map(id => ({ id })), pageSize: 1, pageCount: 2 }) as never;
  const { store } = fallBehind({
    'GET /initialdata': { user: testGuest, coupons: page('a'), stampcards: page('a') },
    'GET /coupons': page('b'),
    'GET /stampcards': page('b'),
  });
  store.dispatch(setCoupons(page('a')));
  store.dispatch(setStampCardsList(page('a')));
  store.dispatch(loadCouponsPage(1));
  store.dispatch(getStampCardsPage(1));
  await pass(MINUTE);
  const state = store.getState();
  expect(getAppStartData(state)).toBeTruthy();
  expect([selectCoupons(state).length, selectStampCards(state).length]).toEqual([2, 2]);
});
