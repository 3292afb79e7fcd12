import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import type { Navigator } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { setRoute } from '@/core/navigation/routerReducer';
import { routeTo } from '@/core/navigation/routeTo';
import { reloadApp } from '@/core/navigation/uiReducer';
import { noteChange } from '@/core/requests/askLatest';
import { selectEvents } from '@/features/events/state/eventsSelectors';
import { NetworkError } from '@/features/failedStart/screens/NetworkError';
import { fakeConnectivity } from '@/platform/connectivity/connectivity.fake';
import { links } from '@/platform/links/links';
import { PageStack } from '../navigation/PageStack';
import { UrlListener } from '../shell/listeners/UrlListener';
import { startOfflineApp, testGuest } from '../testOfflineApp';
import { keepUp } from './catchUp';
import { LoadingPage } from './LoadingPage';

jest.mock('@/platform/links/links', () => require('@/platform/links/links.fake'));
jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.mock('@/platform/uuid/uuid', () => require('@/platform/uuid/uuid.web'));

const SECOND = 1000;
const startData = { user: testGuest, events: [{ id: 'match', name: 'Match' }] };

let navigator: Navigator;
let stop: () => void;

const drawn: Partial<Record<RouteRecord['title'], typeof NetworkError>> = {
  LoadingPage: LoadingPage as typeof NetworkError,
  NetworkError,
};

/** The real stack of pages, of which only those of the start are drawn. `answer` is the platform's to each question. */
function open(answer: () => unknown) {
  const { store, sent } = startOfflineApp({
    get 'GET /initialdata'() {
      return answer();
    },
  });
  stop = keepUp(store);
  function Window() {
    const [pages, setPages] = useState<Navigator | null>(null);
    return (
      <Provider store={store}>
        <PageStack
          firstRoute={routeTo('LoadingPage')}
          onNavigator={given => setPages((navigator = given))}
          onDidFocus={route => store.dispatch(setRoute(route))}
          renderPage={(route, navigator) => {
            const Page = drawn[route.title];
            return (
              Page && (
                <Page route={route} navigator={navigator} openDrawer={jest.fn()} closeDrawer={jest.fn()} />
              )
            );
          }}
        />
        <UrlListener navigator={pages} />
      </Provider>
    );
  }
  render(<Window />);
  const count = (start: string) => () => sent.filter(({ line }) => line.startsWith(start)).length;
  return { store, questions: count('GET /initialdata'), orderLists: count('GET /orders') };
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const titles = () => navigator.getCurrentRoutes().map(({ title }) => title);
const later = (ms: number) => new Promise(resolve => setTimeout(resolve, ms, startData));

beforeEach(() => {
  jest.useFakeTimers();
  fakeConnectivity.set('wifi');
});
afterEach(() => {
  stop();
  jest.useRealTimers();
});

type Menu = 'no page' | 'a page above' | 'a page instead';
const menus: Menu[] = ['no page', 'a page above', 'a page instead'];

const starts = [5, 14, 20].flatMap(late =>
  menus.flatMap(menu => [
    { late, menu, cause: 'a slow platform', pushes: 0 },
    { late, menu, cause: 'a slow platform', pushes: 5 },
    { late, menu, cause: 'no signal', pushes: 0 },
  ]),
);

it.each(starts)(
  'ends at a page with data: $late s of $cause, $pushes pushes, $menu opened from the menu',
  async ({ late, menu, cause, pushes }) => {
    const hasSignal = cause !== 'no signal';
    if (!hasSignal) fakeConnectivity.set('none');
    const back = Date.now() + late * SECOND;
    const { store } = open(() =>
      hasSignal || Date.now() >= back
        ? later(hasSignal ? late * SECOND : 0)
        : Promise.reject(new TypeError()),
    );
    await pass(SECOND);
    if (menu === 'a page above') act(() => navigator.push(routeTo('TicketsPage')));
    if (menu === 'a page instead') act(() => navigator.resetTo(routeTo('ZefStartPage')));
    await pass(SECOND);
    for (let sent = 0; sent < pushes; sent++) {
      await pass(SECOND / 2);
      noteChange();
    }
    await pass(late * SECOND);
    await act(() => fakeConnectivity.set('wifi'));
    await pass(20 * SECOND);
    if (menu === 'a page above') {
      expect(titles()).toContain('TicketsPage');
      expect(selectEvents(store.getState())).toHaveLength(1);
      act(() => navigator.pop());
      await pass(5 * SECOND);
    }
    expect(titles()).toEqual(['ZefStartPage']);
    expect(selectEvents(store.getState())).toHaveLength(1);
  },
);

it('opens the first page when the data came behind a page that was opened while the picture left', async () => {
  const back = Date.now() + 3 * SECOND;
  open(() => (Date.now() < back ? Promise.reject(new TypeError()) : startData));
  await pass(1900);
  act(() => navigator.push(routeTo('TicketsPage')));
  await pass(20 * SECOND);
  act(() => navigator.pop());
  await pass(5 * SECOND);
  expect(titles()).toEqual(['ZefStartPage']);
});

it('gives way to a newer launch: Back on Android begins one, and a push overtakes its question', async () => {
  const { store, questions, orderLists } = open(() => later(14 * SECOND));
  await pass(20 * SECOND);
  expect(titles()).toEqual(['ZefStartPage']);
  const restart = () =>
    act(() => {
      store.dispatch(reloadApp());
      navigator.resetTo(routeTo('LoadingPage'));
    });
  restart();
  await pass(SECOND);
  restart();
  await pass(2 * SECOND);
  restart();
  await pass(5 * SECOND);
  noteChange();
  await pass(9 * SECOND);
  expect(titles()).toEqual(['LoadingPage']);
  await pass(3 * SECOND);
  expect(titles()).toEqual(['ZefStartPage']);
  expect(questions()).toBe(3);
  // A launch that goes on asks for the orders in two ways, one that was replaced in none.
  expect(orderLists()).toBe(4);
});

it('leaves the launch link to the next window, where Android has closed one and kept the script', async () => {
  const takeLink = jest.spyOn(links, 'getInitialUrl');
  open(() => later(5 * SECOND));
  await pass(2 * SECOND);
  screen.unmount();
  await pass(20 * SECOND);
  expect(takeLink).not.toHaveBeenCalled();
});
