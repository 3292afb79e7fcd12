import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Navigator } from '@/core/navigation/Navigator';
import { setRoute } from '@/core/navigation/routerReducer';
import { routeTo } from '@/core/navigation/routeTo';
import { fakeLinks } from '@/platform/links/links.fake';
import { UrlHandler } from '../../navigation/UrlHandler';
import { takeLaunchLink } from '../../start/launchLink';
import { startupOverrides } from '../../start/startupOverrides';
import { createAppStore } from '../../store/createAppStore';
import { UrlListener } from './UrlListener';

jest.mock('@/platform/links/links', () => require('@/platform/links/links.fake'));
jest.mock('../../navigation/UrlHandler');

const closed = ['UnlockAppPage', 'UpdateRequiredError', 'NewTermsAcceptance'] as const;
type Title = (typeof closed)[number] | 'NetworkError' | 'LoadingPage' | 'ZefStartPage' | 'TicketsPage';

const link = 'feldraven://event/match';

function listen() {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  jest.mocked(UrlHandler).mockClear();
  const store = createAppStore();
  let stack: Title[] = ['LoadingPage'];
  const navigator = { getCurrentRoutes: () => stack.map(title => routeTo(title)) } as unknown as Navigator;
  const { unmount } = render(
    <Provider store={store}>
      <UrlListener navigator={navigator} />
    </Provider>,
  );
  const fadeIn = (...titles: Title[]) => void (stack = titles);
  const show = (title: Title, below: Title[] = []) => {
    fadeIn(...below, title);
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
  show('NetworkError');
  show('LoadingPage');
  expect(opened()).toEqual([]);

  show('ZefStartPage');
  show('TicketsPage');
  expect(opened()).toEqual([link]);
});

it.each(closed)('%s takes no link, now or later', title => {
  const { fadeIn, show, opened } = listen();
  const goOn = () => (['LoadingPage', 'ZefStartPage'] as const).forEach(next => show(next));
  const waysToIt = [
    () => show('LoadingPage'),
    () => fadeIn(title),
    () => show(title),
    () => show('TicketsPage', [title]),
  ];
  for (const beforeTheLink of waysToIt) {
    beforeTheLink();
    fakeLinks.arrive(link);
    show(title);
    goOn();
  }
  expect(opened()).toEqual([]);
});

it('reads the launch link once for each window of the app', async () => {
  fakeLinks.initialUrl = link;
  const { unmount } = listen();
  expect([await takeLaunchLink(), await takeLaunchLink()]).toEqual([link, null]);
  unmount();
  expect(await takeLaunchLink()).toBe(link);
});
