import { renderHook } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import type { RouteTitle } from '@/core/navigation/_navPages';
import type { Navigator } from '@/core/navigation/Navigator';
import { setRoute } from '@/core/navigation/routerReducer';
import { testRoute } from '@/core/navigation/testRoute';
import { blockPageWithShadow, selectStartPageTab, setStartPageTab } from '@/core/navigation/uiReducer';
import { manageTokens } from '@/core/session/appActions';
import { pressBack } from '@/platform/backButton/backButton.fake';
import { useBackKey } from './useBackKey';

jest.mock('@/platform/backButton/backButton', () => require('@/platform/backButton/backButton.fake'));

beforeEach(() => void (Platform.OS = 'android'));
afterEach(() => void (Platform.OS = 'ios'));

type Phone = { pages: RouteTitle[]; tab?: number; drawer?: 'open'; blocked?: true };

it.each<[string, Phone, { moves: string[]; consumed: boolean; tab: number; session: string | null }]>([
  [
    'closes the drawer',
    { pages: ['ZefStartPage'], tab: 2, drawer: 'open' },
    { moves: ['close drawer'], consumed: true, tab: 2, session: 'phone' },
  ],
  [
    'returns to the first tab',
    { pages: ['ZefStartPage'], tab: 2 },
    { moves: [], consumed: true, tab: 0, session: 'phone' },
  ],
  [
    'leaves an app that starts anew when the guest comes back',
    { pages: ['ZefStartPage'] },
    { moves: ['reset to LoadingPage'], consumed: false, tab: 0, session: null },
  ],
  [
    'goes back from a root page that lies above others',
    { pages: ['ZefStartPage', 'EventsPage'] },
    { moves: ['pop'], consumed: true, tab: 0, session: 'phone' },
  ],
  [
    'does nothing while the page is blocked',
    { pages: ['ZefStartPage', 'EventsPage'], blocked: true },
    { moves: [], consumed: true, tab: 0, session: 'phone' },
  ],
])('the back key %s', (_, { pages, tab = 0, drawer, blocked }, expected) => {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  const store = createAppStore();
  const routes = pages.map(title => testRoute(title));
  const moves: string[] = [];
  const navigator = {
    getCurrentRoutes: () => routes,
    pop: () => moves.push('pop'),
    resetTo: ({ title }: { title: string }) => moves.push(`reset to ${title}`),
  } as unknown as Navigator;
  const closeDrawer = () => void moves.push('close drawer');
  store.dispatch(manageTokens('phone', 'anna'));
  store.dispatch(setRoute(routes.at(-1)!));
  store.dispatch(setStartPageTab(tab));
  if (blocked) store.dispatch(blockPageWithShadow());

  const { unmount } = renderHook(() => useBackKey(navigator, drawer ? closeDrawer : null), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const consumed = pressBack();
  const state = store.getState();
  expect({ moves, consumed, tab: selectStartPageTab(state), session: state.app.clientToken }).toEqual(
    expected,
  );
  unmount();
});
