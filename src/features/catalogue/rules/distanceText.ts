/*
 * Turns the guest's "latitude:longitude" text and a place's degrees into a short distance text
 * with its unit, or into nothing when either is missing.
 */
import { getDistance } from '@/core/helpers/helpers';
import { numberText } from '@/core/texts/numberText';
import { texts } from '@/core/texts/texts';

type Place = { geoLatitude?: number | string | null; geoLongitude?: number | string | null };

/**
 * A plain truth test would drop 0, which is a real degree on the equator or the prime meridian.
 */
const isKnown = (degrees: Place['geoLatitude']) =>
  degrees !== undefined && degrees !== null && degrees !== '';

/** "2.4km" from the guest ("60.17:24.94") to a place; empty while either position isn't known. */
export function distanceText(coordinates: string | null | undefined, place: Place | null | undefined) {
  if (!coordinates || !place || !isKnown(place.geoLatitude) || !isKnown(place.geoLongitude)) return '';
  const parts = coordinates.split(':');
  // "60.17:24.94" gives lat "60.17" and lon "24.94".
  const guest = { lat: parts[0]!, lon: parts[parts.length - 1]! };
  const distance = getDistance(guest, { lat: place.geoLatitude!, lon: place.geoLongitude! });
  return numberText(distance, 1) + texts.kilometers;
}
