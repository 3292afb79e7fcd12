/*
 * Fits the events' selectors and actions to the common shape of a list source, so code written for
 * that shape can load, filter and star events.
 */
import type { EventRecord } from '@/api/records';
import { config } from '@/core/config/config';
import type { ListSource } from '@/features/catalogue/state/ListSource';
import * as events from './eventsActions';
import * as fromEvents from './eventsSelectors';

export const eventsSource: ListSource<EventRecord> = {
  selectItems: fromEvents.selectEvents,
  selectPage: fromEvents.selectEventsPage,
  selectPageCount: fromEvents.selectEventsPageCount,
  selectLoading: fromEvents.selectEventsLoading,
  selectFilters: fromEvents.selectEventsFilters,
  selectFiltersBy: fromEvents.selectEventsFiltersBy,
  selectQuery: fromEvents.selectEventsQuery,
  // A function, so the setting is read at each call.
  isFilterable: () => config.eventsFiltersEnabled,
  loadPage: events.loadEventsPage,
  // Not in the background, so a failure sets the error flag.
  loadAll: query => events.getAllEvents(false, query),
  setFilterBy: events.setEventsFilterBy,
  star: events.starEvent,
};
