/*
 * Tests the lists of events and venues as a guest uses them: scrolling, pressing, filtering,
 * refreshing and starring. The real components run on a real store, while the network, the
 * navigator, the alert and the toasts are fakes. A test fills the store, draws the list, sets the
 * answers it needs and then checks the requests, the opened routes or the screen. Time is faked
 * too, so nothing moves on until a test waits.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { Provider } from 'react-redux';
import type { EventRecord, ListFilter } from '@/api/records';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import { config } from '@/core/config/config';
import { _navPages } from '@/core/navigation/_navPages';
import type { Navigator } from '@/core/navigation/Navigator';
import { PageInFront } from '@/core/navigation/PageInFront';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { setRoute } from '@/core/navigation/routerReducer';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { selectCurrentEvent } from '@/features/dataSource/state/mainSelectors';
import { VenuesList } from '@/features/venues/screens/VenuesList';
import { setVenues } from '@/features/venues/state/venuesActions';
import { fakeAlert } from '@/platform/alert/alert.fake';
import { shownToasts } from '@/platform/toast/toast.fake';
import { setEvents } from '../state/eventsActions';
import { EventsPage } from './EventsPage';

// Jest lifts these calls above the imports, so the factories have to fetch the fakes by `require`.
jest.mock('@/platform/alert/alert', () => require('@/platform/alert/alert.fake'));
jest.mock('@/platform/toast/toast', () => require('@/platform/toast/toast.fake'));

/**
 * The id is also the name, so a row can be pressed by its id. `fields` comes last and so overrides
 * the defaults.
 */
const event = (id: string, fields: Partial<EventRecord> = {}): EventRecord => ({
  id,
  name: id,
  published: true,
  startTime: 0,
  ...fields,
});
/**
 * Ids and names of the options are equal, so the same words appear in a request and on the screen.
 */
const filter = (id: string, multiSelect: boolean): ListFilter => ({
  id,
  name: id,
  multiSelect,
  options: ['rock', 'jazz'].map(name => ({ id: name, name })),
});
/**
 * One page as the server sends it. `pageCount` tells the list whether there are further ones; the
 * number of items plays no part in it here.
 */
const page = (items: EventRecord[], pageCount = 1, filters: ListFilter[] = []) => ({
  items,
  pageSize: 2,
  pageCount,
  filters,
});

/** By path; a request without an answer fails. */
let answers: Record<string, unknown>;
/**
 * Paths in the order in which they were asked for, emptied by `draw`.
 */
let requests: string[];
let store: AppStore;
let opened: RouteRecord[];
/**
 * Keeps the opened routes for the tests and also sets them in the store, where the list reads the
 * current one. `pop` goes back to the start page but leaves `opened` as it is, so a second opening
 * is found at index 1.
 */
const navigator = {
  push(route: RouteRecord) {
    opened.push(route);
    store.dispatch(setRoute(route));
  },
  pop: () => store.dispatch(setRoute(_navPages.ZefStartPage)),
} as unknown as Navigator;

/**
 * Runs timers and the promises between them inside `act`, so that the changes are drawn before the
 * test goes on. A wait of 0 is enough for an answer of the fake fetch.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
/**
 * Waits well beyond the list's appear delay of 200 and opening time of 1000, then forgets the
 * requests made so far. What a test counts is therefore only what it caused itself.
 */
async function draw(List: typeof EventsPage | typeof VenuesList = EventsPage) {
  render(
    <Provider store={store}>
      <List navigator={navigator} />
    </Provider>,
  );
  await wait(3000);
  requests = [];
}
const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * Pages count from 0: a refresh asks for page 0, and the first further page is 1.
 */
const pageRequest = (number: number, query = '') => `/events?paginationId=events&page=${number}${query}`;

beforeEach(() => {
  jest.useFakeTimers();
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  answers = {};
  requests = [];
  opened = [];
  // The fake keeps one array for the whole file, so it is emptied in place.
  shownToasts.length = 0;
  // The address of the server is cut off, so that answers can be given by path. A path without one
  // gets status 500 rather than a rejected promise, so a test of a failure just leaves the answer
  // out.
  global.fetch = jest.fn(async (url: string) => {
    const path = url.replace(config.apiUrl, '');
    requests.push(path);
    return path in answers
      ? { status: 200, json: async () => answers[path] }
      : { status: 500, json: async () => ({}) };
  }) as never;
  // A new store for each test keeps stars, filters and lists from leaking into the next one.
  store = createAppStore();
  store.dispatch(setRoute(_navPages.ZefStartPage));
});
afterEach(() => jest.useRealTimers());

describe('near its end', () => {
  /** On a screen of 800. */
  function scroll(y: number, height: number) {
    const list = screen.UNSAFE_getByType(FlatList);
    const layoutMeasurement = { width: 400, height: 800 };
    // The test renderer lays nothing out, so the list is told its height by hand.
    fireEvent(list, 'layout', { nativeEvent: { layout: { ...layoutMeasurement, x: 0, y: 0 } } });
    fireEvent.scroll(list, {
      nativeEvent: { contentOffset: { x: 0, y }, contentSize: { height }, layoutMeasurement },
    });
  }

  it('asks for each further page once', async () => {
    store.dispatch(setEvents(page([event('a')], 3)));
    await draw();
    answers[pageRequest(1)] = page([event('b')], 3);
    answers[pageRequest(2)] = page([event('c')], 3);
    // Of 2400, 2400 - 800 - 700 = 900 are still below the screen, more than one screen, so nothing
    // is asked for yet.
    scroll(700, 2400);
    expect(requests).toEqual([]);
    // Now exactly 800 are left, and page 1 is asked for. The scroll to the very end that follows
    // comes before the answer and must not ask again.
    scroll(800, 2400);
    scroll(1600, 2400);
    await wait(0);
    expect(requests).toEqual([pageRequest(1)]);
    scroll(4000, 4800);
    await wait(0);
    // With three pages, 0 to 2, page 2 was the last, so reaching the end once more asks for
    // nothing.
    scroll(6400, 7200);
    expect(requests).toEqual([pageRequest(1), pageRequest(2)]);
  });

  it('asks for nothing when the platform sends whole lists', async () => {
    // The list says that it has 3 pages and is scrolled to its end, so only this switch holds the
    // request back.
    config.pagination = false;
    store.dispatch(setEvents(page([event('a')], 3)));
    await draw();
    scroll(1600, 2400);
    expect(requests).toEqual([]);
  });
});

describe('a pressed event', () => {
  // One of each kind: a plain event, a group, and one that ended a millisecond after the start of
  // 1970 and so is over by any clock.
  const listed = [
    event('match'),
    event('show', { groupedEvents: [event('matinee')] }),
    event('over', { endTime: 1 }),
  ];

  it('opens alone, and another one after the guest came back', async () => {
    store.dispatch(setEvents(listed));
    await draw();
    press('match');
    // A second press right after the first must not open a second page.
    press('show');
    await wait(100);
    expect(opened).toEqual([expect.objectContaining({ title: 'MainPage', nextEvent: listed[0] })]);

    // This is the handler that the list put on the route; it also frees the list for the next
    // press.
    act(() => opened[0]!.onBackPress!());
    press('show');
    await wait(100);
    expect(opened[1]).toMatchObject({ title: 'GroupedEvent', nextEvent: listed[1], prevEvent: listed[0] });
    // Opening a group does not make it the current event: that is still the match.
    expect(selectCurrentEvent(store.getState())).toEqual(listed[0]);
  });

  it('does not open once it is over: the guest is offered a newer list', async () => {
    store.dispatch(setEvents(listed));
    await draw();
    press('over');
    expect([fakeAlert.shown?.title, opened]).toEqual(['Tapahtuma päättynyt', []]);
    act(() => fakeAlert.press(texts.ok));
    expect(requests).toEqual([pageRequest(0)]);
    // Lets the pending answer arrive within this test and not during the next one.
    await wait(0);
  });
});

describe('filters', () => {
  // Takes the last match, because a name can be on the screen more than once, where `press` would
  // throw.
  const choose = (name: string) => fireEvent.press(screen.getAllByText(name).at(-1)!);

  it('hold what the guest submits, or the one choice that is pressed', async () => {
    store.dispatch(setEvents(page([event('a')], 1, [filter('genre', true), filter('mood', false)])));
    await draw();
    press('genre');
    choose('jazz');
    // Closing without submitting drops the choice, so the filter shows its own name again. If jazz
    // had stayed chosen, pressing it again below would switch it off and leave only rock.
    fireEvent(screen.getByText(texts.submitPromoCode), 'requestClose');
    expect(screen.getByText('genre')).toBeOnTheScreen();

    press('genre');
    choose('rock');
    choose('jazz');
    press(texts.submitPromoCode);
    expect(screen.getByText('rock, jazz')).toBeOnTheScreen();
    // A filter with a single choice is sent by the press itself, without a submit, and the genre
    // chosen before stays in the request.
    press('mood');
    choose('rock');
    expect(requests).toEqual([
      pageRequest(0, '&filter_genre=rock,jazz'),
      pageRequest(0, '&filter_genre=rock,jazz&filter_mood=rock'),
    ]);
    await wait(0);

    // After a sign-in the same list may have other stars.
    for (const whole of [page([event('b')]), undefined])
      await act(async () => void store.dispatch(setEvents(whole)));
    // Both changes from outside lead to one further request, with the filters that were on. The
    // event "b" came without them, so it must not be shown.
    expect(requests.slice(2)).toEqual([requests[1]]);
    expect(screen.queryByText('b')).toBeNull();
  });

  it('that leave nothing are cleared by the icon', async () => {
    store.dispatch(setEvents(page([event('a')], 1, [filter('mood', false)])));
    await draw();
    // The filtered list is empty and the whole one holds "b". Seeing "b" and not the first "a"
    // shows that clearing the filters asked the server again.
    answers[pageRequest(0, '&filter_mood=rock')] = page([]);
    answers[pageRequest(0)] = page([event('b')]);
    press('mood');
    choose('rock');
    await wait(3000);
    expect(screen.getByText(texts.noDataByFilters)).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('button', { name: texts.clearFilterButton }));
    await wait(0);
    expect(screen.getByText('b')).toBeOnTheScreen();
  });
});

it('says that a refresh failed, and ends its loader', async () => {
  store.dispatch(setEvents([]));
  await draw();
  // No answer is set, so this request fails. The text of the empty list is back once the loader
  // has ended.
  fireEvent.press(screen.getByRole('button', { name: texts.refreshButton }));
  await wait(3000);
  expect(shownToasts.map(({ text }) => text)).toEqual([texts.getEventsError]);
  expect(screen.getByText(texts.noEvents)).toBeOnTheScreen();
});

/**
 * For each kind, its list and the words that confirm a new star.
 */
const lists = {
  events: [EventsPage, texts.addInBookmarksText],
  venues: [VenuesList, texts.venueStarred],
} as const;

it.each([
  ['events', 'a second start page lies below', true],
  ['venues', 'a second start page lies below', true],
  ['events', 'another page covers both', false],
  ['venues', 'another page covers both', false],
] as const)('the lists of %s confirm a star once, though %s', async (kind, _, inFront) => {
  const [List, said] = lists[kind];
  store.dispatch(setEvents([event('arena')]));
  store.dispatch(setVenues([{ id: 'arena', name: 'Arena' }]));
  // Two lists share one store, so both see the same change. The first is never in front; the
  // second is only in the cases where `inFront` is true.
  render(
    <Provider store={store}>
      {[false, inFront].map((value, index) => (
        <PageInFront key={index} value={value}>
          <List navigator={navigator} />
        </PageInFront>
      ))}
    </Provider>,
  );
  await wait(3000);
  // Both answers are set, whichever kind is drawn.
  answers['/profile/eventdata'] = { eventId: 'arena', starred: true };
  answers['/profile/venuedata'] = { venueId: 'arena', starred: true };
  // Each list has one row with one star, so index 1 is the star of the second list.
  fireEvent.press(screen.getAllByRole('checkbox')[1]!);
  await wait(0);
  // One toast in all four cases: the second list does not repeat it, and it is not lost when
  // neither list is in front.
  expect(shownToasts.map(({ text }) => text)).toEqual([said]);
  for (const star of screen.getAllByRole('checkbox')) expect(star).toBeChecked();
});

it('draws events and venues of which the server says hardly anything', async () => {
  // Null differs from a missing field: a default value in a destructuring replaces undefined but
  // lets null through.
  const nothing = {
    imageUrl: null,
    venue: null,
    features: null,
    groupedEvents: null,
    openingHours: null,
    city: null,
  };
  store.dispatch(setEvents([{ id: 'e', name: 'Bare event', ...nothing } as never]));
  store.dispatch(setVenues([{ id: 'v', name: 'Bare venue', ...nothing } as never]));
  await draw();
  expect(screen.getByText('Bare event')).toBeOnTheScreen();
  // The first list has to go before the venues are drawn, since `screen` looks at the latest
  // rendering.
  screen.unmount();
  await draw(VenuesList);
  expect(screen.getByText('Bare venue')).toBeOnTheScreen();
});
