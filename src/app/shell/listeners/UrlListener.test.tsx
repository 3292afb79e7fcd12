import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { routeTo } from '@/core/navigation/routeTo';
import type { Navigator } from '@/core/navigation/Navigator';
import { setRoute } from '@/core/navigation/routerReducer';
import { fakeLinks } from '@/platform/links/links.fake';
import { UrlHandler } from '../../navigation/UrlHandler';
import { takeLaunchLink } from '../../start/launchLink';
import { startupOverrides } from '../../start/startupOverrides';
import { createAppStore } from '../../store/createAppStore';
import { UrlListener } from './UrlListener';

jest.mock('@/platform/links/links', () => require('@/platform/links/links.fake'));
jest.mock('../../navigation/UrlHandler');

const stops = ['NetworkError', 'UnlockAppPage', 'UpdateRequiredError', 'NewTermsAcceptance'] as const;
type Title = (typeof stops)[number] | 'LoadingPage' | 'ZefStartPage' | 'TicketsPage';

const link = 'feldraven://event/match';

function listen() {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  jest.mocked(UrlHandler).mockClear();
  const store = createAppStore();
  let front: Title = 'LoadingPage';
  const navigator = { getCurrentRoutes: () => [routeTo(front)] } as unknown as Navigator;
  const { unmount } = render(
    <Provider store={store}>
      <UrlListener navigator={navigator} />
    </Provider>,
  );
  const fadeIn = (title: Title) => void (front = title);
  const show = (title: Title) => {
    fadeIn(title);
    store.dispatch(setRoute(routeTo(title)));
  };
  return { fadeIn, show, unmount, opened: () => jest.mocked(UrlHandler).mock.calls.map(([url]) => url) };
}

it.each<[string, Title | null, Title]>([
  ['before any page has the focus', null, 'LoadingPage'],
  ['while the launch picture shows', 'LoadingPage', 'LoadingPage'],
  ['while the first page fades in', 'LoadingPage', 'ZefStartPage'],
  ['and brings back an app that was left by Back', 'ZefStartPage', 'LoadingPage'],
])('a link that comes %s opens once, after the start', (_, focused, front) => {
  const { fadeIn, show, opened } = listen();
  if (focused) show(focused);
  fadeIn(front);
  fakeLinks.arrive(link);
  for (const title of stops) show(title);
  expect(opened()).toEqual([]);

  show('ZefStartPage');
  show('TicketsPage');
  expect(opened()).toEqual([link]);
});

it('reads the launch link once for each window of the app', async () => {
  fakeLinks.initialUrl = link;
  const { unmount } = listen();
  expect([await takeLaunchLink(), await takeLaunchLink()]).toEqual([link, null]);
  unmount();
  expect(await takeLaunchLink()).toBe(link);
});
