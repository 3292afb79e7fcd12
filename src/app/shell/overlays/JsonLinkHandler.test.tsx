import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { EventRecord } from '@/api/records';
import type { RouteTitle } from '@/core/navigation/_navPages';
import type { Navigator } from '@/core/navigation/Navigator';
import { setRoute } from '@/core/navigation/routerReducer';
import { testRoute } from '@/core/navigation/testRoute';
import { texts } from '@/core/texts/texts';
import { selectCurrentEvent } from '@/features/dataSource/state/mainSelectors';
import { setEvents } from '@/features/events/state/eventsActions';
import { fakeAlert } from '@/platform/alert/alert.fake';
import { fakeLinks } from '@/platform/links/links.fake';
import { startupOverrides } from '../../start/startupOverrides';
import { createAppStore } from '../../store/createAppStore';
import { JsonLinkHandler } from './JsonLinkHandler';

jest.mock('@/platform/links/links', () => require('@/platform/links/links.fake'));
jest.mock('@/platform/alert/alert', () => require('@/platform/alert/alert.fake'));
jest.mock('@/platform/logError');

const features = [
  { id: 'food', type: 'core/restaurants' },
  { id: 'info', type: 'core/eventinfo' },
];
const match = { id: 'match', name: 'Match', startTime: 0, features } as EventRecord;
const linkTo = (eventId: string, page = 'MainPage') =>
  `feldraven://${JSON.stringify({ data: { page, eventId } })}`;

function listen(stack: RouteTitle[], { navigatorComesLater = true } = {}) {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  const sent: string[] = [];
  global.fetch = (async (url: string) => {
    sent.push(url.replace('https://server.test/user', ''));
    return { status: 500, json: async () => ({}) };
  }) as never;
  const store = createAppStore();
  store.dispatch(setEvents([match]));
  store.dispatch(setRoute(testRoute(stack.at(-1)!)));
  const moves: string[] = [];
  const navigator: Partial<Navigator> = {
    getCurrentRoutes: () => stack.map(title => testRoute(title)),
    push: ({ title }) => void moves.push(`push ${title}`),
    jumpTo: ({ title }) => void moves.push(`jumpTo ${title}`),
  };
  const handler = (isThere: boolean) => (
    <Provider store={store}>
      <JsonLinkHandler navigator={isThere ? (navigator as Navigator) : null} />
    </Provider>
  );
  render(handler(!navigatorComesLater)).rerender(handler(true));
  return { store, moves, sent, arrive: (url: string) => act(async () => fakeLinks.arrive(url)) };
}

it('takes no JSON links where it has its navigator from the start', async () => {
  const { moves, arrive } = listen(['ZefStartPage'], { navigatorComesLater: false });
  await arrive(linkTo('match'));
  expect(moves).toEqual([]);
});

it.each<[RouteTitle[], string[]]>([
  [['ZefStartPage'], ['push MainPage']],
  [['ZefStartPage', 'MainPage', 'CartPage'], ['jumpTo MainPage']],
  [['ZefStartPage', 'MainPage'], []],
  [['UpdateRequiredError'], []],
])('with the pages %j a link to an event leads to %j', async (stack, expected) => {
  const { moves, arrive } = listen(stack);
  await arrive(linkTo('match'));
  expect(moves).toEqual(expected);
});

it('keeps the link, and loads the shops of an event only when it is another one', async () => {
  const { store, sent, arrive } = listen(['ZefStartPage']);
  await arrive(linkTo('match'));
  await arrive(linkTo('match'));
  expect(store.getState().appSettingsReducer.get('linkingUrl')).toBe(linkTo('match'));
  expect(selectCurrentEvent(store.getState())?.id).toBe('match');
  expect(sent.filter(url => !url.endsWith('/productdata')).sort()).toEqual([
    '/events/match/productcategories?type=food,drink',
    '/events/match/products',
    '/events/match/seatmap',
  ]);
});

it('passes over links that it does not understand, and warns of an unknown event', async () => {
  const { moves, arrive } = listen(['ZefStartPage']);
  for (const url of ['feldraven://{"data', 'feldraven://null', linkTo('match', 'CartPage')])
    await arrive(url);
  expect(fakeAlert.shown).toBeNull();
  await arrive(linkTo('nothing'));
  expect(fakeAlert.shown).toMatchObject({
    title: 'Linking error',
    message: `Sorry, but we can not open page ${texts.pageTitle_MainPage}`,
  });
  expect(moves).toEqual([]);
});
