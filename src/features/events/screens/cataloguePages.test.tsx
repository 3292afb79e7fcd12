/*
 * Tests the pages behind the lists: an event, a venue and a group of performances. Routes are
 * pushed on a plain array, either by hand or by the app's own opening functions, and `draw` then
 * mounts a page for each, so that pages below others are alive as well. Answers are mostly set
 * after drawing, to tell what a press loads from what the page had before. The checks look at the
 * stack, the requests, the toasts and the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { EventRecord, FeatureRecord, VenueRecord } from '@/api/records';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import { config } from '@/core/config/config';
import { _navPages } from '@/core/navigation/_navPages';
import type { Navigator, ScreenProps } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { openEventPage } from '@/features/catalogue/navigation/openEventPage';
import { selectLoadedEvent } from '@/features/catalogue/state/loadedEventSelectors';
import { selectCurrentEvent } from '@/features/dataSource/state/mainSelectors';
import { openVenuePage } from '@/features/venues/navigation/openVenuePage';
import { ZefVenueMainPage } from '@/features/venues/screens/ZefVenueMainPage';
import { shownToasts } from '@/platform/toast/toast.fake';
import { loadEvent, setEvents, starEvent } from '../state/eventsActions';
import { GroupedEvent } from './GroupedEvent';
import { MainPage } from './MainPage';

jest.mock('@/platform/toast/toast', () => require('@/platform/toast/toast.fake'));

/**
 * The target and the kiosk's delivery type below differ in case, yet the kiosk is expected among
 * the shops of this feature.
 */
const food: FeatureRecord = { id: 'food', name: 'Food', type: 'core/products', target: 'PICKUP' };
const match: EventRecord = { id: 'match', name: 'Match', startTime: 0, features: [food] };
const arena: VenueRecord = { id: 'arena', name: 'Arena', features: [food] };
const kiosk = { id: 'kiosk', name: 'Kiosk', deliveryType: 'Pickup', products: [] };
const show = { id: 'show', name: 'Show', startTime: 0 };
/**
 * The group and its one performance have different ids, "shows" and "show", so a request for the
 * one cannot be taken for the other. "Matinee" is the text by which the row is pressed.
 */
const shows = { ...show, id: 'shows', groupedEvents: [{ ...show, shortDescription: 'Matinee' }] };

/** By path; a request without an answer fails. */
let answers: Record<string, unknown>;
let requests: string[];
let store: AppStore;
let stack: RouteRecord[];
/**
 * Makes a new array instead of changing the old one, so routes that were read earlier stay as they
 * were.
 */
const push = (route: RouteRecord) => void (stack = [...stack, route]);
const navigator = { push, getCurrentRoutes: () => stack } as unknown as Navigator;
/**
 * Lets requests, delays and animations run out before anything is checked.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(4000));

/** Draws the pages of the stack, which all stay mounted. */
async function draw() {
  // The check of the title also narrows the type of the route to what the page accepts. A route of
  // another kind draws nothing. A route that is pushed later is only recorded in `stack`; its page
  // is not mounted.
  const pages = stack.map((route, index) => {
    const page = { navigator } as ScreenProps;
    if (route.title === 'MainPage') return <MainPage key={index} {...page} route={route} />;
    if (route.title === 'GroupedEvent') return <GroupedEvent key={index} {...page} route={route} />;
    return route.title === 'ZefVenueMainPage' && <ZefVenueMainPage key={index} {...page} route={route} />;
  });
  render(<Provider store={store}>{pages}</Provider>);
  await settle();
  requests = [];
}
async function press(text: string) {
  fireEvent.press(screen.getByText(text));
  await settle();
}
/**
 * Empties the list while reading it, so each call gives only what was said since the last one.
 */
const toasts = () => shownToasts.splice(0).map(({ text }) => text);

beforeEach(() => {
  jest.useFakeTimers();
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  answers = {};
  stack = [];
  global.fetch = jest.fn(async (url: string) => {
    const path = url.replace(config.apiUrl, '');
    requests.push(path);
    return path in answers
      ? { status: 200, json: async () => answers[path] }
      : { status: 500, json: async () => ({}) };
  }) as never;
  requests = [];
  store = createAppStore();
  toasts();
});
afterEach(() => jest.useRealTimers());

describe('a feature whose shops the app does not know', () => {
  // These are functions because the store is made anew before each test; a call right here would
  // come too early.
  const open = {
    event: () => openEventPage(match, { store, navigator }),
    venue: () => openVenuePage(arena, { store, navigator }),
  };
  const asked = {
    event: ['/events/match/productdata'],
    venue: ['/venues/arena/productdata'],
  };

  it.each(['event', 'venue'] as const)('opens once they have come: %s', async place => {
    open[place]();
    await draw();
    // Set only after drawing, so the shops cannot have been there before the press.
    answers[asked[place][0]!] = { products: [], features: [{ featureId: 'food', categories: [kiosk] }] };
    await press('Food');
    expect(requests).toEqual(asked[place]);
    expect(stack[1]).toMatchObject({ title: 'ProductsContainer', shops: [kiosk], feature: food, page: 0 });
  });

  it.each(['event', 'venue'] as const)('is asked for once, and then the guest is told: %s', async place => {
    open[place]();
    await draw();
    // Drops what was said while the page was drawn, so the last toast below belongs to the press.
    toasts();
    // The request succeeds but does not name the feature. It must not be repeated, and the stack
    // keeps its length of 1 because nothing opens.
    answers[asked[place][0]!] = { products: [], features: [] };
    await press('Food');
    expect([requests, toasts().at(-1), stack.length]).toEqual([asked[place], texts.loadDataError, 1]);
  });
});

it('opens a performance once, although several lists wait below each other, and as it was just loaded', async () => {
  store.dispatch(setEvents([{ ...show, name: 'As it was' }]));
  // The string serves as a counter: two letters, two equal pages.
  for (const _ of 'ab') push({ ..._navPages.GroupedEvent, nextEvent: shows });
  await draw();
  answers['/events/show'] = show;
  // Index 1 is the row of the upper page. The lower one watches the same load but must not open
  // the performance as well.
  fireEvent.press(screen.getAllByText('Matinee')[1]!);
  await settle();
  expect(stack.map(({ title }) => title)).toEqual(['GroupedEvent', 'GroupedEvent', 'MainPage']);
  // The list in the store had this event under the name "As it was"; the current event has to be
  // the loaded record.
  expect(selectCurrentEvent(store.getState())).toEqual(show);
});

it('opens no performance that was chosen on a list that the guest has left', async () => {
  answers['/events/show'] = show;
  // The load begins before the page is drawn, so it was not chosen there. The page even lists the
  // same performance, which must not be enough to open it.
  store.dispatch(loadEvent('show'));
  push({ ..._navPages.GroupedEvent, nextEvent: { ...shows, id: 'others' } });
  await draw();
  // The load did succeed, so a failure is not the reason why nothing opened.
  expect(selectLoadedEvent(store.getState())).toEqual(show);
  expect(stack.map(({ title }) => title)).toEqual(['GroupedEvent']);
});

it('tells of a performance that cannot be loaded, and of a star, on the page in front only', async () => {
  for (const _ of 'ab') push({ ..._navPages.GroupedEvent, nextEvent: shows });
  await draw();
  // No answer is set for the performance, so its request fails; both pages see that, but one toast
  // is expected.
  fireEvent.press(screen.getAllByText('Matinee')[1]!);
  await settle();
  expect(toasts()).toEqual([texts.loadEventError]);
  screen.unmount();

  stack = [];
  for (const _ of 'ab') openEventPage(match, { store, navigator });
  await draw();
  answers['/profile/eventdata'] = { eventId: 'match', starred: true };
  store.dispatch(starEvent('match', true));
  await settle();
  expect(toasts()).toEqual([texts.addInBookmarksText]);
  // The star is shown on both pages, though only one of them told of it.
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
});

it('greets nobody with what only the venue’s own record holds, on no visit', async () => {
  answers['/venues/arena'] = { ...arena, popupMarketingTitle: 'Welcome', popupMarketingText: 'Soup today' };
  // The arena is visited twice, with another venue between. On the last visit its own record has
  // already been asked for once, and still there must be no greeting.
  for (const venue of [arena, { id: 'pub', name: 'Pub' }, arena]) {
    stack = [];
    openVenuePage(venue, { store, navigator });
    await draw();
    expect(screen.queryByText('Welcome')).toBeNull();
    screen.unmount();
  }
});

describe('of which the server says hardly anything', () => {
  const nothing = {
    imageUrl: null,
    features: null,
    venue: null,
    events: null,
    contacts: null,
    pictures: null,
  };

  it('draws an event', async () => {
    openEventPage({ id: 'e', name: 'Bare', ...nothing } as never, { store, navigator });
    await draw();
    expect(screen.getByText('Bare')).toBeOnTheScreen();
  });

  it('draws a venue, whose loader ends with its request', async () => {
    // The opening hours are there but empty inside, which is a case of its own beside a venue
    // without any.
    const openingHours = { periods: null, exceptions: null };
    const events = [{ id: 'e', name: 'Some day' }];
    openVenuePage({ id: 'v', name: 'Bare', ...nothing, openingHours, events } as never, { store, navigator });
    await draw();
    expect(screen.getByText('Some day')).toBeOnTheScreen();
    // No four digits in a row means no year: an event without a start time must not show a made-up
    // date. Without any periods the venue counts as closed.
    expect(screen.queryByText(/\d{4}/)).toBeNull();
    expect(screen.getByText(texts.venueClosed.toUpperCase())).toBeOnTheScreen();
    // The venue's own request has no answer and fails; the loader must end all the same.
    expect(toasts()).toEqual([texts.errorLoadingVenue]);
    expect(screen.queryByRole('progressbar')).toBeNull();
  });
});
