import type { DataSourceRecord, EventRecord, VenueRecord } from '@/api/records';

/** What the cards read of an event or a venue. All but the id may be missing. */
export type ListedRecord = DataSourceRecord &
  Partial<
    Pick<EventRecord, 'startTime' | 'endTime' | 'venue' | 'groupedEvents'> &
      Pick<VenueRecord, 'city' | 'openingHours'>
  >;
