/*
 * Gives the shape and the start values of the events part of the state. The declaration below adds
 * `eventsReducer` to the root state's type, so selectors can read its fields by name with their
 * types. The values live in an Immutable map: a change makes a new map and leaves the old one as
 * it was.
 */
import { List, Map, type MapOf } from 'immutable';
import type { EventRecord, ListFilter } from '@/api/records';
import type { FirstGenerationSlice } from '@/core/state/slice';

export type EventsFields = {
  allEvents: List<EventRecord>;
  noEvents: boolean;
  getEventsError: unknown;
  /**
   * `loadedEventSelectors` reads this, `loadEvent` and `loadEventError` by name, so a renamed
   * field must change there too.
   */
  event: EventRecord | null;
  loadEvent: boolean;
  loadEventError: unknown;
  eventsPage: number;
  eventsMaxPage: number;
  eventsPageLoading: boolean;
  highlightedEvent: EventRecord | null;
  loadingEventByUrl: boolean;
  loadedEventByUrl: EventRecord | null;
  loadedEventByUrlError: unknown;
  prevEventPopUp: unknown;
  filters: List<ListFilter>;
  filtersBy: Map<string, unknown>;
  filterRequestParams: string;
};

declare module '@/core/state/RootState' {
  interface RootState {
    eventsReducer: MapOf<EventsFields>;
  }
}

export const eventsReducer: FirstGenerationSlice<EventsFields> = {
  // A function, so each call builds a map of its own.
  initial: () =>
    Map<EventsFields>({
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
    }),
  handlers: {},
};
