import { fieldsOf } from '@/core/state/maps/fieldsOf';

const field = fieldsOf('eventsReducer');

export const selectEvents = field('allEvents');
/** The last list was empty. */
export const selectNoEvents = field('noEvents');
export const selectEventsError = field('getEventsError');
export const selectEventsPage = field('eventsPage');
export const selectEventsPageCount = field('eventsMaxPage');
export const selectEventsLoading = field('eventsPageLoading');
export const selectHighlightedEvent = field('highlightedEvent');
export const selectEventMarketingPopUp = field('prevEventPopUp');
export const selectEventsFilters = field('filters');
/** Filter id → selected options. */
export const selectEventsFiltersBy = field('filtersBy');
/** The selection as list requests send it; empty without one. */
export const selectEventsQuery = field('filterRequestParams');

/** The event that a link names. */
export const selectEventByUrl = field('loadedEventByUrl');
export const selectEventByUrlError = field('loadedEventByUrlError');
