import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import type { HighlightRecord, UserProfile } from '@/api/records';
import { startupOverrides } from '@/app/start/startupOverrides';
import { ScreenContext, type ScreenProps } from '@/core/navigation/Navigator';
import { selectStartPageTab, setStartPageTab, uiReducer } from '@/core/navigation/uiReducer';
import { app } from '@/core/session/app';
import { types } from '@/core/session/appActions';
import { answer, testStore } from '@/core/state/testStore';
import { texts } from '@/core/texts/texts';
import { user } from '@/features/account/state/user';
import { activateCoupon } from '@/features/coupons/state/couponActions';
import { couponsReducer } from '@/features/coupons/state/couponsReducer';
import { mainReducer } from '@/features/dataSource/state/mainReducer';
import { openDataSource } from '@/features/dataSource/state/openDataSource';
import { setEvents } from '@/features/events/state/eventsActions';
import { eventsReducer } from '@/features/events/state/eventsReducer';
import { pushNotificationReducer } from '@/features/notifications/state/pushNotificationReducer';
import { venuesReducer } from '@/features/venues/state/venuesReducer';
import { testPager as pager } from '@/platform/Pager/testPager';
import { ZefStartPage } from './ZefStartPage';

jest.mock('@/features/venues/screens/VenuesList', () => ({ VenuesList: () => null }));
jest.mock('@/features/events/screens/EventsPage', () => ({ EventsPage: () => null }));
jest.mock('@/features/coupons/screens/CouponsPage', () => ({ CouponsPage: () => null }));
jest.mock('@/platform/Pager/Pager', () => jest.requireActual('@/platform/Pager/testPager'));

const push = jest.fn();
let store: ReturnType<typeof testStore>;

function open(user: Partial<UserProfile> = {}, highlights: HighlightRecord[] | null = []) {
  const response = { user: { id: 'u1', email: null, ...user }, highlights };
  store.dispatch({ type: types.GET_START_DATA.SUCCESS, response });
  const route = {};
  const getCurrentRoutes = () => [route, ...push.mock.calls.flat()];
  const page = {
    route,
    navigator: { push, getCurrentRoutes },
    openDrawer: jest.fn(),
  } as unknown as ScreenProps;
  return render(<ZefStartPage {...page} />, {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <ScreenContext value={page}>{children}</ScreenContext>
      </Provider>
    ),
  });
}

beforeEach(() => {
  jest.useFakeTimers();
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  push.mockClear();
  const catalogue = { mainReducer, eventsReducer, venuesReducer };
  store = testStore({ app, user, uiReducer, pushNotificationReducer, couponsReducer, ...catalogue });
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it.each(['ios', 'android'])('keeps pager, tabs and store in step on %s', os => {
  jest.replaceProperty(Platform, 'OS', os as 'ios');
  store.dispatch(setStartPageTab(3));
  open();

  const expectTab = (name: string, page: number) => {
    expect(screen.getByRole('tab', { selected: true })).toHaveTextContent(name);
    expect([selectStartPageTab(store.getState()), pager.page]).toEqual([page, page]);
  };
  expectTab(texts.eventsPageTabName, 3);
  fireEvent.press(screen.getByRole('tab', { name: texts.restaurantsPageTabName }));
  expectTab(texts.restaurantsPageTabName, 1);
  act(() => pager.swipeTo(2));
  expectTab(texts.benefitsPageTabName, 2);
  act(() => void store.dispatch(setStartPageTab(0)));
  expectTab(texts.frontPageTabName, 0);
  fireEvent.press(screen.getByRole('button', { name: texts.showAllEvents }));
  expectTab(texts.eventsPageTabName, 3);
});

describe('a highlight', () => {
  const event = { id: 'e1', name: 'Derby', startTime: Date.now() };
  const venue = { id: 'v1', name: 'Café' };
  const news = { id: 'n1', title: 'New ice' };
  const coupon = { id: 'c1', couponId: 'c1', name: 'Free coffee' };
  const all = [
    { type: 'poll', target: { id: 'p1', name: 'Unknown' } },
    { type: 'news', target: null },
    { type: 'event', target: event },
    { type: 'venue', target: venue },
    { type: 'news', target: news },
    { type: 'coupon', target: coupon },
  ] as HighlightRecord[];

  it.each([
    ['Derby', { title: 'MainPage', nextEvent: { ...event, starred: true } }],
    ['Café', { title: 'ZefVenueMainPage', nextVenue: venue }],
    ['New ice', { title: 'ZefNewsDetailsPage', highlight: news }],
    ['Free coffee', { title: 'CouponPage', coupon }],
  ])('opens its page, once for two presses: %s', (name, route) => {
    store.dispatch(setEvents([{ ...event, starred: true }]));
    open({ emailVerifiedByUser: true }, all);
    expect(screen.queryByText('Unknown')).toBeNull();
    fireEvent.press(screen.getByText(name));
    fireEvent.press(screen.getByText(name));
    expect(push.mock.calls).toEqual([[expect.objectContaining(route)]]);
  });

  it('makes its event what the guest is shopping at', () => {
    open({}, all);
    const dispatch = jest.spyOn(store, 'dispatch');
    fireEvent.press(screen.getByText('Derby'));
    expect(dispatch).toHaveBeenCalledWith(openDataSource(event, 'EVENT'));
  });

  it('keeps the prize of a scratch coupon to itself until the guest has opened it', () => {
    open({}, [{ type: 'coupon', target: { ...coupon, shortDescription: 'Any coffee', scratchable: true } }]);
    expect(screen.getByText(texts.ScratchText)).toBeOnTheScreen();
    expect(screen.queryByText(/coffee/)).toBeNull();
    act(() => void store.dispatch(answer(activateCoupon('c1'), { couponId: 'c1' })));
    expect(screen.getAllByText(/coffee/)).toHaveLength(2);
  });

  it('neither names nor opens a coupon before its release', () => {
    const target = { ...coupon, releaseTime: Date.now() + 5000 };
    open({ emailVerifiedByUser: true }, [{ type: 'coupon', target }]);
    expect(screen.queryByText('Free coffee')).toBeNull();
    fireEvent.press(screen.getByText('00d 00h 00m 05s'));
    expect(push).not.toHaveBeenCalled();
    act(() => jest.advanceTimersByTime(5000));
    fireEvent.press(screen.getByText('Free coffee'));
    expect(push).toHaveBeenCalledTimes(1);
  });

  it('asks a guest without a verified address to sign in before a coupon is shown', () => {
    open({}, all);
    fireEvent.press(screen.getByText('Free coffee'));
    expect(push.mock.calls).toEqual([[expect.objectContaining({ title: 'SignInPage' })]]);
  });
});

it.each([
  ['goes on', { memberLevel: 40, recurringActive: true, endDateString: '2020-01-01' }, 'Jäsenyys voimassa'],
  ['ends', { memberLevel: 40, endDateString: '2024-03-05' }, 'Päättyy: 05.03.2024'],
  ['has no end', { memberLevel: 40 }, 'Jäsenyys voimassa'],
  ['has an unknown level', { memberLevel: 45 }, 'Aktivoi jäsenyytesi'],
])('tells how a membership stands that %s', (_, membership, text) => {
  open({ firstName: 'Aino', membership: { id: 'm1', ...membership } });
  expect(screen.getByText(text)).toBeOnTheScreen();
});

it('opens when the server has null for the highlights', () => {
  open({}, null);
  expect(screen.getByText(texts.newsListTitle)).toBeTruthy();
});
