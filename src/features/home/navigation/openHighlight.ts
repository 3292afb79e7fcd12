import type { EventRecord, HighlightRecord, VenueRecord } from '@/api/records';
import { config } from '@/core/config/config';
import type { Navigator } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import type { AppStore } from '@/core/state/hooks';
import { eventRoute } from '@/features/catalogue/navigation/openEventPage';
import { couponRoute } from '@/features/coupons/navigation/couponRoute';
import { openDataSource } from '@/features/dataSource/state/openDataSource';
import { selectEvents } from '@/features/events/state/eventsSelectors';
import { openVenuePage } from '@/features/venues/navigation/openVenuePage';
import { selectFavoriteVenues, selectVenues } from '@/features/venues/state/venuesSelectors';

type Way = { store: AppStore; navigator: Navigator };

/** The lists know an event or a venue better than a copy of it elsewhere. */
const newestOf = <Item extends { id: string }>(item: Item, ...lists: Item[][]) =>
  lists.flat().find(({ id }) => id === item.id) ?? item;

export function openVenue(venue: VenueRecord, way: Way) {
  const state = way.store.getState();
  openVenuePage(newestOf(venue, selectVenues(state), selectFavoriteVenues(state)), way);
}

/** The brand highlights the event itself: its own page opens, also when it has several performances. */
function openEvent(event: EventRecord, { store, navigator }: Way) {
  const state = store.getState();
  const newest = newestOf(event, selectEvents(state));
  store.dispatch(openDataSource(newest, 'EVENT'));
  navigator.push(eventRoute(state, newest, {}, config.UI_CONFIG.EventsPage.MainPageKey));
}

export function openHighlight({ type, target }: HighlightRecord, way: Way) {
  const { store, navigator } = way;
  if (type === 'venue') openVenue(target, way);
  if (type === 'event') openEvent(target, way);
  if (type === 'news') navigator.push(routeTo('ZefNewsDetailsPage', { highlight: target }));
  if (type === 'coupon') navigator.push(couponRoute(store.getState(), target));
}
