/*
 * Each selector hands back one field of `state.seats` just as stored, with nothing derived or
 * built anew, so its result keeps its identity until that field is replaced.
 */
import type { RootState } from '@/core/state/RootState';

export const selectVenueId = (state: RootState) => state.seats.venueId;
export const selectSeatPath = (state: RootState) => state.seats.seatPath;
export const getSeatPathConfirmed = (state: RootState) => state.seats.seatPathConfirmed;
export const selectSeatLevels = (state: RootState) => state.seats.seatLevels;
export const selectSeatValues = (state: RootState) => state.seats.seatValues;
export const getSeatMap = (state: RootState) => state.seats.seatMap;
export const selectSeatsRequestStatus = (state: RootState) => state.seats.seatsRequest.status;
