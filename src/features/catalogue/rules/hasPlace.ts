import type { VenueRecord } from '@/api/records';

type Place = Partial<Pick<VenueRecord, 'geoLatitude' | 'geoLongitude'>>;

/** Whether a map can show it. */
export const hasPlace = (place: Place | null | undefined) =>
  Boolean(place?.geoLatitude && place.geoLongitude);
