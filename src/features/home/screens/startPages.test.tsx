import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import type { HighlightRecord } from '@/api/records';
import { settle, startOfflineApp, testGuest } from '@/app/testOfflineApp';
import { ScreenContext, type ScreenProps } from '@/core/navigation/Navigator';
import { setRoute } from '@/core/navigation/routerReducer';
import { routeTo } from '@/core/navigation/routeTo';
import { setStartPageRouteByPn } from '@/core/navigation/setStartPageRouteByPn';
import { selectStartPageTab, setStartPageTab } from '@/core/navigation/uiReducer';
import { signOutSuccess } from '@/core/session/authActions';
import type { AppAction } from '@/core/state/Actions';
import { texts } from '@/core/texts/texts';
import { activateCoupon } from '@/features/coupons/state/couponActions';
import { getAllStampCards } from '@/features/stampCards/state/stampCardsActions';
import { testPager as pager } from '@/platform/Pager/testPager';
import { EventsStartPage } from './EventsStartPage';
import { MoravelStartPage } from './MoravelStartPage';
import { StartPage } from './StartPage';
import { ZefStartPage } from './ZefStartPage';

jest.mock('@/features/venues/screens/VenuesList', () => ({ VenuesList: () => null }));
jest.mock('@/features/events/screens/EventsPage', () => ({ EventsPage: () => null }));
jest.mock('@/features/coupons/screens/CouponsPage', () => ({ CouponsPage: () => null }));
jest.mock('@/platform/Pager/Pager', () => jest.requireActual('@/platform/Pager/testPager'));

const push = jest.fn();
let app: ReturnType<typeof startOfflineApp>;

function open(Page: ComponentType<ScreenProps>) {
  const route = {};
  const props = {
    route,
    navigator: { push, getCurrentRoutes: () => [route] },
    openDrawer: jest.fn(),
  } as unknown as ScreenProps;
  return render(<Page {...props} />, {
    wrapper: ({ children }) => (
      <Provider store={app.store}>
        <ScreenContext value={props}>{children}</ScreenContext>
      </Provider>
    ),
  });
}
const dispatch = (action: AppAction) => act(() => void app.store.dispatch(action));
const pressTab = (tab: number) => fireEvent.press(screen.getAllByRole('tab')[tab]!);

/** The page that is shown, the marked tab (-1: none) and the stored one. */
const tabs = () => [
  pager.page,
  screen.getAllByRole('tab').indexOf(screen.queryByRole('tab', { selected: true })!),
  selectStartPageTab(app.store.getState()),
];

beforeEach(() => {
  jest.useFakeTimers();
  push.mockClear();
  app = startOfflineApp();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it.each([ZefStartPage, StartPage, MoravelStartPage, EventsStartPage])(
  '%p opens the page of a tapped push once',
  Page => {
    const route = routeTo('StampCardDetailsPage', { stampCardId: 's1' });
    dispatch(setStartPageRouteByPn(route));
    const { unmount } = open(Page);
    expect(push).not.toHaveBeenCalled();
    act(() => jest.advanceTimersByTime(1000));
    expect(push.mock.calls).toEqual([[route]]);

    unmount();
    open(Page);
    act(() => jest.advanceTimersByTime(2000));
    expect(push).toHaveBeenCalledTimes(1);
  },
);

describe.each(['ios', 'android'] as const)('the tabs on %s', os => {
  beforeEach(() => void jest.replaceProperty(Platform, 'OS', os));

  it('of StartPage follow the store, but not to a tab that the page lacks', () => {
    dispatch(setStartPageTab(2));
    open(StartPage);
    expect(tabs()).toEqual([0, 0, 2]);
    pressTab(1);
    expect(tabs()).toEqual([1, 1, 1]);
    dispatch(setStartPageTab(2));
    dispatch(setRoute(routeTo('StartPage')));
    expect(tabs()).toEqual([1, 1, 2]);
    act(() => pager.swipeTo(0));
    expect(tabs()).toEqual([0, 0, 0]);
    dispatch(setStartPageTab(1));
    expect(tabs()).toEqual([1, 1, 1]);

    // The pager has lost its place under another page.
    dispatch(setRoute(routeTo('CouponsPage')));
    pager.page = 0;
    dispatch(setRoute(routeTo('StartPage')));
    expect(pager.page).toBe(os === 'ios' ? 1 : 0);
  });

  it('of MoravelStartPage mark the stored one, which never moves an open page', () => {
    dispatch(setStartPageTab(2));
    const { unmount } = open(MoravelStartPage);
    expect(tabs()).toEqual([0, -1, 2]);
    pressTab(1);
    expect(tabs()).toEqual([1, 1, 1]);
    act(() => pager.swipeTo(0));
    expect(tabs()).toEqual([0, 0, 0]);
    dispatch(setStartPageTab(1));
    expect(tabs()).toEqual([0, 1, 1]);

    unmount();
    open(MoravelStartPage);
    expect(tabs()).toEqual([1, 1, 1]);
  });
});

describe("Moravel's front page", () => {
  const card = { id: 's1', name: 'Stamps', stampCount: 0, maxCount: 8 };
  const coupon = { id: 'c1', couponId: 'c1', name: 'Free coffee', scratchable: true };
  const news: HighlightRecord = { type: 'news', target: { id: 'n1', title: 'New ice' } };
  const all: HighlightRecord[] = [
    news,
    { type: 'coupon', target: coupon },
    { type: 'stampcard', target: card },
  ];
  const labels = () => screen.queryAllByRole('heading').map(({ props }) => props.children);
  const start = (highlights?: unknown) =>
    act(() => app.signIn({ user: testGuest, highlights: highlights as HighlightRecord[] }));

  it('shows the highlights of the latest start data, and none after a sign-out', async () => {
    open(MoravelStartPage);
    await start(all);
    expect(labels()).toEqual([texts.stampCards, texts.benefitsPageTabName, texts.newsListTitle]);

    await start([null, { type: 'coupon', target: null }, { type: 'poll', target: { id: 'p1' } }, news]);
    expect(labels()).toEqual([texts.newsListTitle]);
    expect(screen.queryByText(texts.showAll.toUpperCase())).toBeNull();

    for (const none of [undefined, null, {}]) {
      await start(all);
      await start(none);
      expect(labels()).toEqual([]);
    }

    await start(all);
    dispatch(signOutSuccess());
    await act(settle);
    expect(labels()).toEqual([]);
  });

  it('follows a coupon that is scratched open and a list of cards that is loaded anew', async () => {
    open(MoravelStartPage);
    await start(all);
    expect(screen.getByText('0 /8')).toBeOnTheScreen();
    expect(screen.queryByText('Free coffee')).toBeNull();

    app.replies['GET /coupons/c1/activate'] = { couponId: 'c1' };
    app.replies['GET /stampcards'] = [{ ...card, stampCount: 1 }];
    dispatch(activateCoupon('c1'));
    dispatch(getAllStampCards());
    await act(settle);
    expect(screen.getByText('1 /8')).toBeOnTheScreen();

    // This guest has no verified address.
    fireEvent.press(screen.getByText('Free coffee'));
    expect(push.mock.calls).toEqual([[routeTo('SignInPage')]]);
  });
});
