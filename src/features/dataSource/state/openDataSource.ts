import type { EventRecord, VenueRecord } from '@/api/records';
import type { Made } from '@/core/state/Actions';
import { createType } from '@/core/state/createType';
import type { DataSourceType } from './mainReducer';

export const OPEN_DATA_SOURCE = createType('OPEN_DATA_SOURCE', 'catalogue');

/**
 * The guest goes to an event or a venue. Dispatch it before its page is pushed, and whenever the page is shown
 * anew: where the guest is already, nothing happens. Elsewhere the cart begins empty, the seat is the one that
 * the guest had there, and all that the page needs is loaded.
 */
export const openDataSource = (record: EventRecord | VenueRecord, entityType: DataSourceType) => ({
  type: OPEN_DATA_SOURCE,
  record,
  entityType,
});

declare module '@/core/state/Actions' {
  interface Actions extends Made<typeof openDataSource> {}
}
