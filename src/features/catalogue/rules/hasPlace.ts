import type { VenueRecord } from '@/api/records';

type Place = Partial<Pick<VenueRecord, 'geoLatitude' | 'geoLongitude'>>;

/** Whether a map can show it. Degrees can come as texts; 0 stands for none. */
export const hasPlace = (place: Place | null | undefined) =>
  Boolean(Number(place?.geoLatitude) && Number(place?.geoLongitude));
