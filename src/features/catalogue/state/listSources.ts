/*
 * Puts the events list and the venues list behind one shape, so that code for a list can work with
 * either without knowing which it has. Selectors take the root state and read from it; the
 * loading, filtering and starring members return actions, which do nothing until they are
 * dispatched. Most members are passed on as they are, and small wrappers stand where a signature
 * differs or a setting must be read late.
 */
import type { EventRecord, ListFilter, VenueRecord } from '@/api/records';
import { config } from '@/core/config/config';
import type { RootState } from '@/core/state/RootState';
import type { AppAction } from '@/core/state/slice';
import * as events from '@/features/events/state/eventsActions';
import * as fromEvents from '@/features/events/state/eventsSelectors';
import * as venues from '@/features/venues/state/venuesActions';
import * as fromVenues from '@/features/venues/state/venuesSelectors';

/** Where a list has its rows and filters from, and how it asks for more. */
export type ListSource<Item> = {
  selectItems: (state: RootState) => Item[];
  /**
   * Pages count from 0, as in `pageUrl`.
   */
  selectPage: (state: RootState) => number;
  selectPageCount: (state: RootState) => number;
  selectLoading: (state: RootState) => boolean;
  selectFilters: (state: RootState) => ListFilter[];
  /**
   * Filter id to the ids of its selected options.
   */
  selectFiltersBy: (state: RootState) => Record<string, string[]>;
  /**
   * The selection as query text, the form that `loadPage` and `loadAll` take.
   */
  selectQuery: (state: RootState) => string;
  isFilterable: () => boolean;
  /**
   * Used when `config.pagination` is on; `loadAll` is its counterpart when it is off.
   */
  loadPage: (page: number, query: string) => AppAction;
  loadAll: (query: string) => AppAction;
  /**
   * `filterValues` is the whole new selection of that filter, not an addition to it:
   * `selectionAfter` puts it in place of the old one.
   */
  setFilterBy: (filterType: string, filterValues: string[]) => AppAction;
  star: (id: string, starred: boolean) => AppAction;
};

export const eventsSource: ListSource<EventRecord> = {
  selectItems: fromEvents.selectEvents,
  selectPage: fromEvents.selectEventsPage,
  selectPageCount: fromEvents.selectEventsPageCount,
  selectLoading: fromEvents.selectEventsLoading,
  selectFilters: fromEvents.selectEventsFilters,
  selectFiltersBy: fromEvents.selectEventsFiltersBy,
  selectQuery: fromEvents.selectEventsQuery,
  // Read at each call, so a setting that changes after this module has loaded still counts.
  isFilterable: () => config.eventsFiltersEnabled,
  loadPage: events.loadEventsPage,
  // The query is the second argument of `getAllEvents`, so the function can't be passed on
  // directly.
  loadAll: query => events.getAllEvents(false, query),
  setFilterBy: events.setEventsFilterBy,
  star: events.starEvent,
};

export const venuesSource: ListSource<VenueRecord> = {
  selectItems: fromVenues.selectVenues,
  selectPage: fromVenues.selectVenuesPage,
  selectPageCount: fromVenues.selectVenuesPageCount,
  selectLoading: fromVenues.selectVenuesLoading,
  selectFilters: fromVenues.selectVenuesFilters,
  selectFiltersBy: fromVenues.selectVenuesFiltersBy,
  selectQuery: fromVenues.selectVenuesQuery,
  isFilterable: () => config.venuesFiltersEnabled,
  loadPage: venues.loadVenuesPage,
  // Here the argument before the query is null, where `getAllEvents` takes false.
  loadAll: query => venues.getAllVenues(null, query),
  setFilterBy: venues.setVenuesFilterBy,
  star: venues.starVenue,
};
