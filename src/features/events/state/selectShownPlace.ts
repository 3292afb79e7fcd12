import { createSelector } from 'reselect';
import type { EventRecord, VenueRecord } from '@/api/records';
import { hasPlace } from '@/features/catalogue/rules/hasPlace';
import { selectDataSource, selectDataSourceType } from '@/features/dataSource/state/mainSelectors';
import { selectFavoriteVenues, selectVenue, selectVenues } from '@/features/venues/state/venuesSelectors';

/** Where the event or the venue is whose page the guest came from; null for one that is nowhere on the map. */
export const selectShownPlace = createSelector(
  [selectDataSource, selectDataSourceType, selectVenue, selectVenues, selectFavoriteVenues],
  (source, type, opened, listed, favorites) => {
    const isEvent = type === 'EVENT';
    const place: Partial<VenueRecord> | null | undefined = isEvent ? (source as EventRecord).venue : source;
    if (!source || !hasPlace(place)) return null;

    // An event knows little of its venue; the lists may know more.
    const known = [opened, ...listed, ...favorites].find(venue => venue?.id === place?.id) ?? place;
    const { name, streetAddress, postalCode, city } = known as Partial<VenueRecord>;
    const town = [postalCode, city].filter(Boolean).join(' ');
    return {
      title: source.name ?? '',
      address: [isEvent && name, streetAddress, town].filter(Boolean).join('\n'),
      coordinate: { latitude: Number(place?.geoLatitude), longitude: Number(place?.geoLongitude) },
    };
  },
);
