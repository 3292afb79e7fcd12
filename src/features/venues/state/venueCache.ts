import type { VenueRecord } from '@/api/records';
import { config } from '@/core/config/config';

/** Venues as the server told them last. For a few moments, they open without a request. */
const entries = new Map<string, { venue: VenueRecord; expires: number }>();

export const cacheVenue = (venue: VenueRecord) =>
  void entries.set(venue.id, { venue, expires: Date.now() + config.cacheLifeTime * 1000 });

export function _findCachedVenue(id: string): VenueRecord | null {
  const entry = entries.get(id);
  return entry && Date.now() < entry.expires ? entry.venue : null;
}

export const clearVenueCache = () => entries.clear();
