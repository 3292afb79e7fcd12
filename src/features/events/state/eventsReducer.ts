/*
 * Keeps the list of events, its filters and the single events that were asked for. A list comes
 * from the start data, as a whole, or page by page, and each way sets the list, the page numbers
 * and the filters together. Replies to list requests pass isAskedFor first, so one for another
 * selection changes nothing. A single event is guarded by its id in loadEvent instead, and its
 * reply also renews the record in the list.
 */
import { List, Map } from 'immutable';
import type { EventRecord } from '@/api/records';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import type { ActionOf } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { setFields } from '@/core/state/maps/setFields';
import { itemsOf, pageCountOf, replace, withPage } from '@/core/state/outcomes/pagedList';
import type { FirstGenerationSlice } from '@/core/state/slice';
import {
  filtersAfter,
  isAskedFor,
  isFiltered,
  selectionAfter,
  type ListFields,
} from '@/features/catalogue/state/catalogueList';

/** The outcome of a star. An event that the list doesn't hold is known by its id alone. */
type HighlightedEvent = {
  event: Pick<EventRecord, 'id'> & Partial<EventRecord>;
  starred: boolean;
  groupingEvent: string | null;
};

type EventsFields = ListFields & {
  allEvents: List<EventRecord>;
  /** The last list was empty. */
  noEvents: boolean;
  /**
   * Null at first, false when a request begins or succeeds, and true when one fails that wasn't in
   * the background.
   */
  getEventsError: boolean | null;
  /** The last page that was loaded, from 0. */
  eventsPage: number;
  /** How many pages there are; 0 when the list is whole. */
  eventsMaxPage: number;
  /**
   * Ends with the awaited page, with its failure, or with a change of the selection.
   */
  eventsPageLoading: boolean;
  /** An event that was asked for by its id. */
  event: EventRecord | null;
  /** The id that is being loaded. */
  loadEvent: string | false;
  loadEventError: unknown;
  /**
   * Null from the start of a star request until its reply.
   */
  highlightedEvent: HighlightedEvent | null;
  loadingEventByUrl: boolean;
  loadedEventByUrl: EventRecord | null;
  loadedEventByUrlError: unknown;
  /** The event whose marketing window was shown last. */
  prevEventPopUp: string | null;
};

type Events = MapOf<EventsFields>;

declare module '@/core/state/RootState' {
  interface RootState {
    eventsReducer: Events;
  }
}

/**
 * A function, as it serves both the first state and the reload.
 */
const initial = (): Events =>
  mapOf<EventsFields>({
    allEvents: List(),
    noEvents: false,
    getEventsError: null,
    event: null,
    loadEvent: false,
    loadEventError: null,
    eventsPage: 0,
    eventsMaxPage: 0,
    eventsPageLoading: false,
    highlightedEvent: null,
    loadingEventByUrl: false,
    loadedEventByUrl: null,
    loadedEventByUrlError: null,
    prevEventPopUp: null,
    filters: List(),
    filtersBy: Map(),
    filterRequestParams: '',
  });

/**
 * Applies the reply's star to the list and records the outcome. The event is looked up before the
 * list changes, so starring 'a' gives the old record of 'a' with starred: true beside it.
 */
function star(
  state: Events,
  { serverResponse: reply, groupingEvent }: ActionOf<'STAR_EVENT_SUCCESS'>,
): Events {
  // Without a reply there is no id to apply, and the state stays as it is.
  if (!reply) return state;
  const { eventId, starred } = reply;
  const allEvents = state.get('allEvents');
  const event = allEvents.find(({ id }) => id === eventId) ?? { id: eventId };
  return setFields(state, {
    allEvents: replace(allEvents, eventId, { starred }),
    highlightedEvent: { event, starred, groupingEvent },
  });
}

/** Of several events that were chosen quickly, only the last one is opened. */
const ofLastChosen =
  <Action extends { id: string }>(handler: (state: Events, action: Action) => Events) =>
  (state: Events, action: Action) =>
    state.get('loadEvent') === false || state.get('loadEvent') === action.id ? handler(state, action) : state;

/** The list keeps what is known of an event: its page is drawn from there. */
const refreshListed = (state: Events, event: EventRecord | null) =>
  state.update('allEvents', events => events.map(listed => (event?.id === listed.id ? event : listed)));

/**
 * Sets the three fields at once, so that a new event or a new request can't leave an old error
 * behind. False for loadEvent means that none is awaited.
 */
const single = (event: EventRecord | null, loadEvent: string | false, loadEventError: unknown = null) => ({
  event,
  loadEvent,
  loadEventError,
});

export const eventsReducer: FirstGenerationSlice<EventsFields> = {
  initial,
  handlers: {
    [actionTypes.SET_EVENTS]: (state, { events }) => {
      // A filtered list stays when the start data come again, for instance after a sign-in; theirs
      // would show events outside the selection.
      if (!events || isFiltered(state)) return state;
      // The start data's list is unfiltered, so the query is emptied. filtersAfter is spread last,
      // so its fields win over those above.
      return setFields(state, {
        allEvents: itemsOf(events),
        noEvents: itemsOf(events).isEmpty(),
        eventsPage: 0,
        eventsMaxPage: pageCountOf(events),
        filterRequestParams: '',
        ...filtersAfter(state, events),
      });
    },

    [actionTypes.GET_ALL_EVENTS_REQUEST]: state => state.set('getEventsError', false),
    [actionTypes.GET_ALL_EVENTS_SUCCESS]: (state, action) => {
      // A whole list for another query would replace the one that fits the selection.
      if (!isAskedFor(state, action)) return state;
      const events = itemsOf(action.serverResponse);
      // The whole list has no further pages. After pages 0 and 1 of three, a refresh with 'a b c
      // d' leaves page 0 of 0, so nothing more is loaded and added to it.
      return setFields(state, {
        allEvents: events,
        noEvents: events.isEmpty(),
        getEventsError: false,
        eventsPage: 0,
        eventsMaxPage: 0,
        ...filtersAfter(state, action.serverResponse),
      });
    },
    // A failed background refresh leaves the list and the error flag alone.
    [actionTypes.GET_ALL_EVENTS_FAILURE]: (state, { inBackground }) =>
      inBackground ? state : state.set('getEventsError', true),

    [actionTypes.LOAD_EVENTS_PAGE_REQUEST]: state =>
      setFields(state, { eventsPageLoading: true, getEventsError: false }),
    [actionTypes.LOAD_EVENTS_PAGE_SUCCESS]: (state, action) => {
      // The loader is left running too, since the page for the current selection may still be on
      // its way.
      if (!isAskedFor(state, action)) return state;
      const { page, serverResponse: reply } = action;
      // Page 0 replaces the list and later ones add to it. A record that moved between pages shows
      // once: 'a b' with page 1 of 'b c' gives 'a b c'.
      const allEvents = withPage(state.get('allEvents'), page, itemsOf(reply));
      return setFields(state, {
        allEvents,
        noEvents: allEvents.isEmpty(),
        eventsPage: page,
        eventsMaxPage: pageCountOf(reply),
        eventsPageLoading: false,
        getEventsError: false,
        ...filtersAfter(state, reply),
      });
    },
    // The failure of an outdated request must not end the loader of the current one.
    [actionTypes.LOAD_EVENTS_PAGE_FAILURE]: (state, action) =>
      isAskedFor(state, action)
        ? setFields(state, { eventsPageLoading: false, getEventsError: true })
        : state,

    // A page still on its way for the old selection will be dropped by isAskedFor and so can't end
    // the loader; it has to end here.
    [actionTypes.SET_EVENTS_FILTER_BY]: (state, action) =>
      setFields(state, { eventsPageLoading: false, ...selectionAfter(state, action) }),

    [actionTypes.STAR_EVENT_REQUEST]: state => state.set('highlightedEvent', null),
    [actionTypes.STAR_EVENT_SUCCESS]: star,

    // Takes away the event shown before and makes this id the awaited one, which outdates earlier
    // requests.
    [actionTypes.LOAD_EVENT_REQUEST]: (state, { id }) => setFields(state, single(null, id)),
    [actionTypes.LOAD_EVENT_SUCCESS]: ofLastChosen((state, { serverResponse }) =>
      setFields(refreshListed(state, serverResponse), single(serverResponse, false)),
    ),
    [actionTypes.LOAD_EVENT_FAILURE]: ofLastChosen((state, { error }) =>
      setFields(state, single(null, false, error)),
    ),

    // Clears both, so neither an earlier link's event nor its error shows while this one loads.
    [actionTypes.LOAD_EVENT_BY_URL_REQUEST]: state =>
      setFields(state, { loadedEventByUrl: null, loadedEventByUrlError: null }),
    [actionTypes.LOAD_EVENT_BY_URL_SUCCESS]: (state, { serverResponse }) =>
      setFields(state, { loadedEventByUrl: serverResponse, loadedEventByUrlError: null }),
    [actionTypes.LOAD_EVENT_BY_URL_FAILURE]: (state, { error }) =>
      setFields(state, { loadedEventByUrl: null, loadedEventByUrlError: error }),

    [actionTypes.SET_EVENT_MARKETING_POP_UP]: (state, { eventId }) => state.set('prevEventPopUp', eventId),
    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial(), ['filterRequestParams']),
  },
};
