/*
 * Checks which route, request or outside address follows when a feature of an event is pressed.
 * `press` runs `openEventFeature` with a real store and a navigator that merely records routes,
 * while a middleware notes the addresses of the requests. The table covers the choice by type and
 * target; the later tests cover the seat page, the offers tab and opening another app.
 */
import { Linking, Platform } from 'react-native';
import type { EventRecord, FeatureRecord } from '@/api/records';
import { startupOverrides } from '@/app/start/startupOverrides';
import { config } from '@/core/config/config';
import { _navPages } from '@/core/navigation/_navPages';
import type { Navigator } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { selectStartPageTab, uiReducer } from '@/core/navigation/uiReducer';
import type { AppMiddleware } from '@/core/state/middleware';
import { testStore } from '@/core/state/testStore';
import { restoreUserSeatToEvent, submitSeat } from '@/features/seats/state/seatActions';
import { seatReducer } from '@/features/seats/state/seatReducer';
import { openEventFeature } from './openEventFeature';

/**
 * The id shows up in the expected request paths, and `eventInformationUrl` is what a feature of
 * the type core/eventinfo must open.
 */
const event: EventRecord = {
  id: 'match',
  name: 'Match',
  startTime: 0,
  eventInformationUrl: 'https://match.test',
};

let requests: string[];
/**
 * Notes each action that carries a `url`, without the server's prefix, and passes it on unchanged.
 * The prefix must match the SERVER_URL set in `beforeEach`, or the expected short paths would not
 * come out.
 */
const server: AppMiddleware = () => next => action => {
  if ('url' in action && action.url) requests.push(action.url.replace('https://server.test/user', ''));
  return next(action);
};

/**
 * Each call makes its own store, so a seat or a tab set in one test does not leak into the next.
 * `opened` keeps filling after the return, which lets a test submit the seat and then look at the
 * second route.
 */
function press(feature: Partial<FeatureRecord>, { hasSeat = false } = {}) {
  const opened: RouteRecord[] = [];
  // Serves as both `push` and `replace`, so a page that takes another's place appears as a further
  // entry in the list.
  const push = (route: RouteRecord) => opened.push(route);
  const navigator = { push, replace: push } as unknown as Navigator;
  const store = testStore({ uiReducer, seatReducer }, [server]);
  if (hasSeat) store.dispatch(restoreUserSeatToEvent('match', { seatsSubmittedRoute: ['A', '12'] }));
  openEventFeature({ feature: { id: 'f', name: 'Feature', type: '', ...feature }, event, store, navigator });
  return { opened, store };
}

beforeEach(() => {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  requests = [];
});

const onIce = JSON.stringify({ backgroundUrl: '/ice.jpg' });

// The columns are the type, the target, the fields expected in the route and the requests, none by
// default. A bare "seat" in any case leads to the seat page, but the same word inside JSON does
// not. The last rows try a broken target and the name of an inherited object member as a type.
it.each<[string, string | null, Partial<RouteRecord>, string[]?]>([
  ['core/webview', 'https://web.test', { title: 'EventInfoPage', eventInformationUrl: 'https://web.test' }],
  ['core/eventinfo', null, { title: 'EventInfoPage', eventInformationUrl: 'https://match.test' }],
  ['core/tickets', null, { title: 'TicketsPage' }],
  [
    'game/openinggoal',
    onIce,
    { title: 'OpeningGoalPreview', navTitle: 'Feature', backgroundImage: '/ice.jpg' },
    ['/events/match/openinggoal'],
  ],
  ['game/openinggoal', null, { title: 'OpeningGoalPreview' }, ['/events/match/openinggoal']],
  ['event/lineup', onIce, { title: 'PlayersLineUp', backgroundImage: '/ice.jpg' }, ['/events/match/lineups']],
  ['event/players', onIce, { title: 'PlayersSlider', page: 0 }, ['/events/match/openinggoal']],
  [
    'core/merchandise',
    'pickup',
    { title: 'FeaturePage', featureType: 'core/merchandise', delivery: 'PICKUP' },
  ],
  ['core/restaurants', 'seat', { title: 'SeatSelectPage' }],
  ['core/tickets', 'SEAT', { title: 'SeatSelectPage' }],
  ['core/webview', 'Seat', { title: 'SeatSelectPage' }],
  ['core/tickets', '{"deliveryType":"SEAT"}', { title: 'TicketsPage' }],
  ['of a later version', '{', { title: 'FeaturePage', featureType: 'of a later version' }],
  ['toString', null, { title: 'FeaturePage', featureType: 'toString', delivery: '' }],
])('opens a feature %s with the target %s', (type, target, route, asked = []) => {
  // The array must hold exactly one route, though only the listed fields of that route are
  // compared.
  expect(press({ type, target }).opened).toEqual([expect.objectContaining(route)]);
  expect(requests).toEqual(asked);
});

it.each(['core/restaurants', 'core/tickets'])(
  'puts the common page of %s in place of the seat page',
  type => {
    const { opened, store } = press({ type, target: 'SEAT' });
    // The seat is submitted in the store before `onSubmit` runs, so the page that follows finds it
    // there. The check of the title also narrows the route's type, which makes `onSubmit`
    // accessible.
    store.dispatch(submitSeat());
    if (opened[0]?.title === 'SeatSelectPage') opened[0].onSubmit?.();
    expect(opened[1]).toMatchObject({ title: 'FeaturePage', delivery: 'SEAT' });
  },
);

it('goes by the type once the guest has a seat', () => {
  const { opened } = press({ type: 'core/tickets', target: 'SEAT' }, { hasSeat: true });
  expect(opened).toMatchObject([{ title: 'TicketsPage' }]);
});

it('opens the offers on a new start page', () => {
  const { opened, store } = press({ type: 'core/coupons' });
  expect([opened, selectStartPageTab(store.getState())]).toEqual([[_navPages.ZefStartPage], 2]);
});

it.each([
  ['the other app', 'ios', true, 'radio://1'],
  ['its page in the store where the phone lacks it', 'android', false, 'https://store.test/?id=fi.radio%261'],
  ['its page in the iPhone’s own store', 'ios', false, 'https://ios.test/idfi.radio%261'],
] as const)('opens %s', async (_, system, installed, address) => {
  // Both addresses are set in each case, so the result shows which of them the platform chose.
  Object.assign(config, { appStoreUrl: 'https://store.test/?id=', appStoreUrlIOS: 'https://ios.test/id' });
  jest.replaceProperty(Platform, 'OS', system);
  const opened: string[] = [];
  // What phones answer for a scheme that the build has not declared.
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  jest.spyOn(Linking, 'openURL').mockImplementation(async url => {
    // The rejection is what sends `openApp` to its web page.
    if (url.startsWith('radio:') && !installed) throw new Error('No app takes it');
    opened.push(url);
  });
  // The & in the id must not end the query parameter: encoded it is %26, so "fi.radio&1" becomes
  // "fi.radio%261".
  const target = JSON.stringify({ url: 'radio://1', id: 'fi.radio&1' });
  expect(press({ type: 'core/openapp', target }).opened).toEqual([]);
  // Opening the app is not awaited by the opener. A timer runs after the pending promises have
  // settled, so by then the address is recorded.
  await new Promise(resolve => setTimeout(resolve));
  expect(opened).toEqual([address]);
});
