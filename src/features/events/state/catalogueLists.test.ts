/*
 * Runs the events and venues reducers through recorded sequences of actions and reads the outcome
 * through their selectors. The first suite drives both lists through one common interface, so a
 * rule about pages, filters or late replies is held to for both. The others cover stars, replies
 * that come after the guest has moved on, and the identity of a selected list. In the steps,
 * begin, answer and fail stand for a request's start, reply and failure, and their order is what
 * each case tests.
 */
import type { ListFilter } from '@/api/records';
import { reloadApp } from '@/core/navigation/uiReducer';
import type { AppAction } from '@/core/state/Actions';
import type { AppStore } from '@/core/state/hooks';
import { answer, begin, fail, testStore } from '@/core/state/testStore';
import { selectLoadedEvent } from '@/features/catalogue/state/loadedEventSelectors';
import * as venues from '@/features/venues/state/venuesActions';
import { venuesReducer } from '@/features/venues/state/venuesReducer';
import * as venuesOf from '@/features/venues/state/venuesSelectors';
import * as events from './eventsActions';
import { eventsReducer } from './eventsReducer';
import * as eventsOf from './eventsSelectors';

/**
 * The fields suffice for both an event and a venue, so the same records feed either reducer.
 */
const record = (id: string) => ({ id, name: id, startTime: 0 });
/**
 * Splitting an empty text gives one empty string; the filter drops it, so whole('') is an empty
 * list and not a record with an empty id.
 */
const whole = (ids: string) => ids.split(' ').filter(Boolean).map(record);
/**
 * Three pages unless told otherwise. Without the last argument the reply offers no filters.
 */
const page = (ids: string, pageCount = 3, filters?: ListFilter[]) => ({
  items: whole(ids),
  pageSize: 2,
  pageCount,
  filters,
});
const filter = (id: string, ...options: string[]): ListFilter => ({
  id,
  name: id,
  multiSelect: true,
  options: options.map(option => ({ id: option, name: option })),
});
/**
 * Filter 2 stands before filter 7, and the expected query keeps that order.
 */
const offered = [filter('2', '1'), filter('7', '3', '4', '5')];

/**
 * Gives both lists the same five functions, so that one table of cases can drive either. A new
 * function must be added to both twins.
 */
const twins = {
  events: {
    load: events.loadEventsPage,
    // The first argument asks for a background refresh. The venues' creator has another first
    // argument, so both are wrapped to take just the query.
    refresh: (query?: string) => events.getAllEvents(true, query),
    set: events.setEvents,
    select: events.setEventsFilterBy,
    // Ids are joined into one text, so a case can state content and order together, as in 'a b c'.
    read: (state: ReturnType<AppStore['getState']>) => ({
      ids: eventsOf
        .selectEvents(state)
        .map(({ id }) => id)
        .join(' '),
      page: eventsOf.selectEventsPage(state),
      pages: eventsOf.selectEventsPageCount(state),
      loading: eventsOf.selectEventsLoading(state),
      empty: eventsOf.selectNoEvents(state),
      query: eventsOf.selectEventsQuery(state),
      selection: eventsOf.selectEventsFiltersBy(state),
    }),
  },
  venues: {
    load: venues.loadVenuesPage,
    refresh: (query?: string) => venues.getAllVenues(null, query),
    set: venues.setVenues,
    select: venues.setVenuesFilterBy,
    read: (state: ReturnType<AppStore['getState']>) => ({
      ids: venuesOf
        .selectVenues(state)
        .map(({ id }) => id)
        .join(' '),
      page: venuesOf.selectVenuesPage(state),
      pages: venuesOf.selectVenuesPageCount(state),
      loading: venuesOf.selectVenuesLoading(state),
      empty: venuesOf.selectNoVenues(state),
      query: venuesOf.selectVenuesQuery(state),
      selection: venuesOf.selectVenuesFiltersBy(state),
    }),
  },
};
type Twin = (typeof twins)[keyof typeof twins];

describe.each(Object.entries(twins))('the %s list', (_, twin: Twin) => {
  const { load, refresh, set, select } = twin;
  // Loads 'a b' with the offered filters, then selects from filter 7 before filter 2. The query
  // still begins with filter_2, which shows that the order comes from the offered filters and not
  // from the order of selecting.
  const filtered = [answer(load(0), page('a b', 3, offered)), select('7', ['3', '5']), select('2', ['1'])];
  const query = 'filter_2=1&filter_7=3,5';

  // Each row holds a name, the actions in order, and just those fields of read that the case is
  // about.
  it.each<[string, AppAction[], Partial<ReturnType<Twin['read']>>]>([
    [
      'begins anew with its first page',
      [answer(load(0), page('a b')), answer(load(0), page('c'))],
      { ids: 'c', page: 0 },
    ],
    [
      'goes on with a later page, and shows a record that moved only once',
      [set(page('a b')), begin(load(1)), answer(load(1), page('b c'))],
      { ids: 'a b c', page: 1, pages: 3, loading: false },
    ],
    [
      'ends the loader of a page that fails',
      [set(page('a b')), begin(load(0)), fail(load(0))],
      { ids: 'a b', loading: false },
    ],
    [
      'begins anew with new start data, after further pages',
      [set(page('a b')), answer(load(1), page('c')), set(page('a b'))],
      { ids: 'a b', page: 0, pages: 3 },
    ],
    ['can be empty', [answer(load(0), page('', 0))], { ids: '', empty: true }],
    ['can come whole', [set(whole('a b c'))], { ids: 'a b c', pages: 0 }],
    [
      'has no further pages after a refresh in the background',
      [answer(load(0), page('a b')), answer(load(1), page('c')), answer(refresh(), whole('a b c d'))],
      { ids: 'a b c d', page: 0, pages: 0 },
    ],

    ['sends the selection in the order of the filters', filtered, { query }],
    ['sends nothing when the selection is cleared', [...filtered, select('2'), select('7')], { query: '' }],
    [
      'forgets an option that is no longer offered',
      [...filtered, answer(load(0, query), page('a', 1, [filter('7', '5')]))],
      { selection: { 2: ['1'], 7: ['5'] }, query },
    ],
    [
      'is empty when the filters leave nothing of the whole',
      [...filtered, answer(refresh(query), [])],
      { ids: '', empty: true },
    ],
    [
      'waits for the list of the selected filters, and takes no other',
      [
        ...filtered,
        begin(load(0, query)),
        answer(load(0), page('late')),
        answer(refresh(), whole('all')),
        fail(load(0)),
      ],
      { ids: 'a b', loading: true },
    ],
    [
      'stays filtered when a sign-in brings the start data’s list',
      [...filtered, set(page('all'))],
      { ids: 'a b', selection: { 2: ['1'], 7: ['3', '5'] }, query },
    ],
    [
      'is not filtered after a new start',
      [...filtered, reloadApp(), set(page('a b c'))],
      { selection: {}, query: '' },
    ],
  ])('%s', (__, steps, expected) => {
    // Each row gets a new store, so no selection or page leaks from one case into the next. Both
    // reducers are mounted because the row may belong to either twin.
    const store = testStore({ eventsReducer, venuesReducer });
    steps.forEach(store.dispatch);
    // Compares only the fields that the row names; a field left out isn't checked.
    expect(twin.read(store.getState())).toMatchObject(expected);
  });
});

describe('stars', () => {
  const [a, b, c] = [record('a'), record('b'), record('c')];
  const starred = <Item>(item: Item) => ({ ...item, starred: true });
  // The reply repeats the id and the new star, as the reducer takes both from there.
  const star = (id: string, on: boolean) => answer(venues.starVenue(id, on), { venueId: id, starred: on });

  // The last column is the ids of the favorites, in order, starting from 'a b'. In the first row
  // the page stars c but not a, so a leaves, c joins at the end, and b stays because the page
  // doesn't hold it. In the second row c has no star field at all, so nothing changes.
  it.each<[string, AppAction[], string]>([
    [
      'join and leave with a page that tells of them',
      [answer(venues.loadVenuesPage(0), { items: [a, starred(c)] })],
      'b c',
    ],
    ['stay when a page does not tell of them', [answer(venues.loadVenuesPage(1), { items: [c] })], 'a b'],
    ['stay when the whole list comes filtered', [answer(venues.getAllVenues(), [starred(a)])], 'a b'],
    ['join by a star', [venues.setVenues([c]), star('c', true)], 'a b c'],
    ['join by a star on the page of an unlisted venue', [venues.setVenue(c), star('c', true)], 'a b c'],
    ['leave by a star', [star('a', false)], 'b'],
    ['do not change by the star of an unknown venue', [star('c', true), star('d', false)], 'a b'],
  ])('of venues %s', (_, steps, expected) => {
    const store = testStore({ venuesReducer });
    // The favorites go in first; every row's steps change that list.
    [venues.setFavoriteVenues([starred(a), starred(b)]), ...steps].forEach(store.dispatch);
    expect(
      venuesOf
        .selectFavoriteVenues(store.getState())
        .map(({ id }) => id)
        .join(' '),
    ).toBe(expected);
  });

  it('show on the list and on the open page, and are told once', () => {
    const store = testStore({ eventsReducer, venuesReducer });
    // One action serves for both begin and answer, so the two carry the same press.
    const toggle = events.starEvent('a', true, 'group');
    // The start of the request empties the highlighted event and the reply fills it, so the order
    // matters.
    const steps = [events.setEvents([a, b]), begin(toggle), answer(toggle, { eventId: 'a', starred: true })];
    [...steps, venues.setVenue(c), star('c', true)].forEach(store.dispatch);

    const state = store.getState();
    expect(eventsOf.selectEvents(state)).toEqual([starred(a), b]);
    // The event is the record as it was before the star, hence a without the flag; the new star
    // stands beside it. The group comes from the action, not from the reply.
    expect(eventsOf.selectHighlightedEvent(state)).toEqual({
      event: a,
      starred: true,
      groupingEvent: 'group',
    });
    expect(venuesOf.selectVenue(state)).toEqual(starred(c));
    expect(venuesOf.selectHighlightedVenue(state)).toEqual({ venue: c, starred: true });
  });
});

it('opens only the last of several performances that were chosen quickly', () => {
  const store = testStore({ eventsReducer });
  const [first, last] = [events.loadEvent('a'), events.loadEvent('b')];
  // After both requests have begun, 'b' is the awaited id. The reply for 'a' doesn't match it and
  // is dropped, so no event is open until 'b' is answered.
  [begin(first), begin(last), answer(first, record('a'))].forEach(store.dispatch);
  expect(selectLoadedEvent(store.getState())).toBeNull();
  store.dispatch(answer(last, record('b')));
  expect(selectLoadedEvent(store.getState())).toEqual(record('b'));
});

it('ends the loader of a venue that the guest has left', () => {
  const store = testStore({ venuesReducer });
  const request = venues.loadVenue('a');
  // The guest moves on to b while a is still loading. The late reply must end the loader, yet must
  // not put a in the place of b.
  [venues.setVenue(record('a')), begin(request), venues.setVenue(record('b'))].forEach(store.dispatch);
  store.dispatch(answer(request, record('a')));
  expect(venuesOf.selectVenueLoading(store.getState())).toBe(false);
  expect(venuesOf.selectVenue(store.getState())).toEqual(record('b'));
});

it('gives screens the same list while nothing changes', () => {
  const store = testStore({ eventsReducer });
  store.dispatch(events.setEvents(whole('a b')));
  const before = eventsOf.selectEvents(store.getState());
  // Changes another field of the same slice, so the state is a new object while the list in it is
  // untouched.
  store.dispatch(events.setEventMarketingPopUp('a'));
  // Checks identity, not equal content: a new array on each call would make screens draw again for
  // nothing.
  expect(eventsOf.selectEvents(store.getState())).toBe(before);
});
