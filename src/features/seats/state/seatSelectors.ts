import { plain } from '@/core/state/maps/plain';
import type { RootState } from '@/core/state/RootState';

export const selectSeatLevelNames = (state: RootState) => plain(state.seatReducer.get('levelNames'));
/** One entry for each picker of the seat page. */
export const selectSeatLabels = (state: RootState) => plain(state.seatReducer.get('selectedLabels'));
export const selectOfferedSeats = (state: RootState) => plain(state.seatReducer.get('selectionValues'));
export const selectChosenSeats = (state: RootState) => plain(state.seatReducer.get('selectedValues'));
/** The submitted seat, one value a level; empty without one. */
export const selectSubmittedRoute = (state: RootState) => plain(state.seatReducer.get('submittedRoute'));
export const selectSeatSubmitted = (state: RootState) => state.seatReducer.get('seatSubmitted');
export const selectSeatDataLoading = (state: RootState) => state.seatReducer.get('seatDataLoading');
export const selectSeatLoadingError = (state: RootState) => state.seatReducer.get('loadingError');
/** Whether a seat is kept for an event or venue that the guest left. */
export const selectParkedSeat = (state: RootState, entityId: string) =>
  plain(state.seatReducer.get('seatRouteToEvent').get(entityId));
/** For the rules that walk through the seat map. */
export const selectSeatTree = (state: RootState) => state.seatReducer.get('values');
export const selectHasSeatMap = (state: RootState) => !state.seatReducer.get('selectedLabels').isEmpty();
/** Whether the pickers name one seat. Without a map they name none: nothing could be delivered there. */
export const selectSeatChosen = (state: RootState) =>
  selectHasSeatMap(state) &&
  Object.keys(selectSeatLabels(state)).every(level => selectChosenSeats(state)[Number(level)] != null);
