/*
 * Checks how a link is taken apart and where it leads. `open` builds a fresh store with two
 * events, handles one link and returns three things: the move found in the router's state, whether
 * the handler threw, and the request that carried a referrer's code. The table then runs each link
 * twice, as the one that launched the app and as one that arrives later.
 */
import type { EventRecord } from '@/api/records';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import type { RouteTitle } from '@/core/navigation/_navPages';
import { setRoute } from '@/core/navigation/routerReducer';
import { testRoute } from '@/core/navigation/testRoute';
import { setDataSourceInstance } from '@/features/dataSource/state/mainReducer';
import { setEvents } from '@/features/events/state/eventsActions';
import { UrlHandler } from './UrlHandler';

jest.mock('@/platform/toast/toast', () => require('@/platform/toast/toast.fake'));

// Only the first slash after the page's name starts the parameters, and a query stays part of the
// last one. A second "://" is dropped and its sides are joined, hence "bevent".
it.each([
  ['feldraven://event/42', { appName: 'feldraven', page: 'event', params: ['42'] }],
  ['feldraven://event/42/more?x=1', { appName: 'feldraven', page: 'event', params: ['42', 'more?x=1'] }],
  ['feldraven://event/', { appName: 'feldraven', page: 'event', params: [''] }],
  ['feldraven://event', { appName: 'feldraven', page: 'event', params: [] }],
  ['a://b://event/1', { appName: 'a', page: 'bevent', params: ['1'] }],
  ['no link', null],
  [undefined, { appName: '', page: '', params: [] }],
])('reads %s', (url, parsed) => {
  expect(UrlHandler._parsePageToOpen(url)).toEqual(parsed);
});

const match: EventRecord = { id: 'match', name: 'Match', startTime: 0 };
/**
 * An event that holds others, so its link leads to the group's page and not to the main page.
 */
const evening = { ...match, id: 'evening', groupedEvents: [match] };

function open(link: string, isStart: boolean, from: RouteTitle = 'ZefStartPage') {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  const sent: string[] = [];
  // Keeps the path of each request without the server's address and answers with an empty success,
  // so nothing leaves the test.
  global.fetch = (async (url: string) => {
    sent.push(url.replace('https://server.test/user', ''));
    return { status: 200, json: async () => ({}) };
  }) as never;
  const store = createAppStore();
  store.dispatch(setEvents([match, evening]));
  store.dispatch(setDataSourceInstance(match, 'EVENT'));
  store.dispatch(setRoute(testRoute(from)));
  // Requests made while the store was set up don't count.
  sent.length = 0;

  let refused = false;
  try {
    new UrlHandler(`feldraven://${link}`, store).handleUrl(isStart);
  } catch {
    // A throw is noted rather than passed on, since the move is checked even then: "Event/match"
    // is refused and still goes home at launch.
    refused = true;
  }
  const router = store.getState().routerReducer;
  const route = router.get('specificRoute');
  const move = route && `${router.get('redirectMethod')} ${route.title}`;
  return { move, refused, code: sent.find(url => url.startsWith('/recommendation')) };
}

const home = 'resetTo ZefStartPage';

// The columns are the link, the move at launch and the move later. A link that opens no page goes
// home at launch, as something has to follow the start, but leaves a running app where it is. A
// code is sent encoded exactly once: "%C3%84" stays as it is, while the lone percent sign of "50%"
// becomes "%25".
it.each<[string, string | null, string | null, { refused?: true; code?: string }]>([
  ['event/match', 'push MainPage', 'push MainPage', {}],
  ['event/evening', 'push GroupedEvent', 'push GroupedEvent', {}],
  ['event/', home, null, {}],
  ['referrer/FRIEND', home, null, { code: '/recommendation/submit/FRIEND' }],
  ['referrer/YST%C3%84V%C3%84%201', home, null, { code: '/recommendation/submit/YST%C3%84V%C3%84%201' }],
  ['referrer/50%', home, null, { code: '/recommendation/submit/50%25' }],
  ['referrer/', home, null, {}],
  ['payment/returning/7', home, null, {}],
  ['Event/match', home, null, { refused: true }],
])('%s moves at launch to %s, later to %s', (link, atLaunch, later, { refused = false, code }) => {
  expect(open(link, true)).toEqual({ move: atLaunch, refused, code });
  expect(open(link, false)).toEqual({ move: later, refused, code });
});

it('leaves a guest alone who is on the pages of the event already', () => {
  // `open` has made this event the current one, so from the cart there is nowhere to go. The group
  // is another event, and its page is still pushed.
  expect(open('event/match', false, 'CartPage').move).toBeNull();
  expect(open('event/evening', false, 'CartPage').move).toBe('push GroupedEvent');
});
