/*
 * Opens the configured page for a venue and hands it both that venue and the one that was current
 * before. Without such a page the venue only becomes the current one in the store.
 */
import type { VenueRecord } from '@/api/records';
import { config } from '@/core/config/config';
import { routeTo, type OpenerParams } from '@/core/navigation/routeTo';
import type { Way } from '@/features/catalogue/navigation/openEventPage';
import { openDataSource } from '@/features/dataSource/state/openDataSource';
import { setVenue } from '../state/venuesActions';
import { selectVenue } from '../state/venuesSelectors';

export function openVenuePage(
  venue: VenueRecord,
  { store, navigator, params, method = 'push' }: Way<OpenerParams<'ZefVenueMainPage'>>,
) {
  const { VenueDetailsPage } = config.UI_CONFIG.Venues;
  // In a brand without a page for venues the guest stays.
  if (!VenueDetailsPage) return void store.dispatch(setVenue(venue));
  // Read before the dispatch below, which may already make the new venue the current one.
  const prevVenue = selectVenue(store.getState());
  store.dispatch(openDataSource(venue, 'VENUE'));
  // The caller's params are spread last, so they win over both venues set here.
  navigator[method](routeTo(VenueDetailsPage, { prevVenue, nextVenue: venue, ...params }));
}
