import type {
  EventRecord,
  HighlightRecord,
  ListFilter,
  PagedListResponse,
  VenueRecord,
} from '../../src/api/records';
import type { Demo } from './Demo';
import type { Guest } from './guests';

const PAGE_SIZE = 10;

/** One page of a list; pages count from 0. */
export const pageOf = <T>(items: T[], page: number): PagedListResponse<T> => ({
  items: items.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE),
  pageSize: PAGE_SIZE,
  pageCount: Math.ceil(items.length / PAGE_SIZE),
});

/** A list as the app asks for it: page by page, or whole. */
export const asAsked = <T>(items: T[], query: URLSearchParams, extra: object = {}) =>
  query.has('paginationId') ? { ...pageOf(items, Number(query.get('page'))), ...extra } : items;

/** An event as this guest sees it: with the guest's own stars. */
export const eventFor = (guest: Guest, event: EventRecord): EventRecord => ({
  ...event,
  starred: guest.starred.includes(event.id),
  ...(event.groupedEvents && { groupedEvents: event.groupedEvents.map(inner => eventFor(guest, inner)) }),
});

export const venueFor = (guest: Guest, venue: VenueRecord): VenueRecord => ({
  ...venue,
  starred: guest.starred.includes(venue.id),
  ...(venue.events && { events: venue.events.map(event => eventFor(guest, event)) }),
});

/** The events and venues that a guest's filter choices leave, in `filter_<id>=option,option`. */
function listed({ world }: Demo, kind: 'events' | 'venues', query = new URLSearchParams()) {
  const filters: ListFilter[] = kind === 'events' ? world.eventFilters : world.venueFilters;
  const choices = filters
    .map(({ id }) => (query.get(`filter_${id}`) ?? '').split(',').filter(Boolean))
    .filter(options => options.length > 0);
  const matches = ({ id }: { id: string }) =>
    !world.unlisted.includes(id) &&
    choices.every(options => options.some(option => world.filterOptions[id]?.includes(option)));
  return { filters, matches };
}

export const eventsFor = (demo: Demo, guest: Guest, query?: URLSearchParams) =>
  demo.world.events.filter(listed(demo, 'events', query).matches).map(event => eventFor(guest, event));

export const venuesFor = (demo: Demo, guest: Guest, query?: URLSearchParams) =>
  demo.world.venues.filter(listed(demo, 'venues', query).matches).map(venue => venueFor(guest, venue));

/** The front page's highlights. A coupon or a stamp card is shown as the guest holds it, and only then. */
export const highlightsFor = (demo: Demo, guest: Guest): HighlightRecord[] =>
  demo.world.highlights.flatMap((highlight): HighlightRecord[] => {
    switch (highlight.type) {
      case 'event':
        return [{ type: 'event', target: eventFor(guest, highlight.target) }];
      case 'venue':
        return [{ type: 'venue', target: venueFor(guest, highlight.target) }];
      case 'coupon':
        return guest.coupons
          .filter(({ id }) => id === highlight.target.id)
          .map(target => ({ type: 'coupon', target }));
      case 'stampcard':
        return guest.stampCards
          .filter(({ id }) => id === highlight.target.id)
          .map(target => ({ type: 'stampcard', target }));
      default:
        return [highlight];
    }
  });
