import type { SeatMap, SeatValue } from '@/api/records';
import { PRODUCT_SOURCE_ENTITY } from '@/core/helpers/featureTypes';
import { path, serverUrl } from '@/core/requests/path';
import type { Made, Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { forEntity, type SourceEntity } from '@/features/dataSource/state/ofDataSource';

/** A cart copy, which knows the seat. */
type SeatCopy = { seatsSubmittedRoute?: (SeatValue | null)[] };

/** The seat map of an event or a venue. */
export const loadSeatsData = (id: string, entity: SourceEntity = PRODUCT_SOURCE_ENTITY.EVENT) => ({
  type: actionTypes.LOAD_SEATS_DATA,
  url: serverUrl(path`/${entity.urlParam}/${id}/seatmap`),
  isRSAA: true,
  ...forEntity(id, entity),
});

/** Null takes the choice at this level back. */
export const setSelectedItem = (level: number, item: SeatValue | null) => ({
  type: actionTypes.SET_SELECTED_ITEM,
  level,
  item,
});
export const submitSeat = () => ({ type: actionTypes.SUBMIT_SEAT });
export const resetAllLevels = () => ({ type: actionTypes.RESET_ALL_LEVELS });

/** No slice answers these two: `setSelectedItem` clears and fills the later levels by itself. */
export const resetChildLevels = (level: number) => ({ type: actionTypes.RESET_CHILD_LEVELS, level });
export const filterChildLevel = (index: number) => ({ type: actionTypes.FILTER_CHILD_LEVEL, index });

/** On leaving an event or venue, and on opening one: each keeps the guest's seat. */
export const storeUserSeatToEvent = (oldEventId: string, newEventId: string) => ({
  type: actionTypes.STORE_USER_SEAT_TO_EVENT,
  oldEventId,
  newEventId,
});
export const restoreUserSeatToEvent = (eventId: string, data?: SeatCopy | null) => ({
  type: actionTypes.RESTORE_USER_SEAT_TO_EVENT,
  eventId,
  data,
});

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<
        | typeof setSelectedItem
        | typeof submitSeat
        | typeof resetAllLevels
        | typeof resetChildLevels
        | typeof filterChildLevel
        | typeof storeUserSeatToEvent
        | typeof restoreUserSeatToEvent
      >,
      Requested<typeof loadSeatsData, SeatMap> {}
}
