import type { EventRecord, VenueRecord } from '@/api/records';
import { config } from '@/core/config/config';
import { _navPages } from '@/core/navigation/_navPages';
import type { Navigator } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import type { AppStore } from '@/core/state/hooks';
import { selectCurrentEvent } from '@/features/dataSource/state/mainSelectors';
import { openDataSource } from '@/features/dataSource/state/openDataSource';
import { setVenue } from '@/features/venues/state/venuesActions';
import { selectVenue } from '@/features/venues/state/venuesSelectors';

type Way = {
  store: AppStore;
  navigator: Navigator;
  params?: Partial<RouteRecord>;
  /** The pages of events and of their venues take each other's place. */
  method?: 'push' | 'replace';
};

/** Several performances of one event. */
export const isGrouped = ({ groupedEvents }: Pick<EventRecord, 'groupedEvents'>) =>
  Boolean(groupedEvents?.length);

/** Opens an event's page. A grouped event opens the list of its performances: the guest isn't at one yet. */
export function openEventPage(event: EventRecord, { store, navigator, params, method = 'push' }: Way) {
  const { GroupedPageKey, MainPageKey } = config.UI_CONFIG.EventsPage;
  const prevEvent = selectCurrentEvent(store.getState());
  if (!isGrouped(event)) store.dispatch(openDataSource(event, 'EVENT'));
  const page = _navPages[isGrouped(event) ? GroupedPageKey : MainPageKey];
  navigator[method]({ ...page, prevEvent, nextEvent: event, ...params });
}

export function openVenuePage(venue: VenueRecord, { store, navigator, params, method = 'push' }: Way) {
  const { VenueDetailsPage } = config.UI_CONFIG.Venues;
  // In a brand without a page for venues the guest stays.
  if (!VenueDetailsPage) return void store.dispatch(setVenue(venue));
  const prevVenue = selectVenue(store.getState());
  store.dispatch(openDataSource(venue, 'VENUE'));
  const page = _navPages[VenueDetailsPage];
  navigator[method]({ ...page, prevVenue, nextVenue: venue, ...params });
}
