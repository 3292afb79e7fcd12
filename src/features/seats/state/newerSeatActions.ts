/*
 * Builds the action objects for loading a venue's seat map, choosing along its levels, scanning,
 * confirming and restoring a path. Loading is split into start, request, success and failure,
 * while a cached map and a stored path come in through actions of their own. A seat here is a list
 * of strings, one a level, unlike the values in `seatActions.ts`, which can be numbers.
 */
import type { SeatMap } from '@/api/records';
import type { Made } from '@/core/state/Actions';
import { typesOf } from '@/core/state/createType';
import type { MarketUrlParam } from '@/features/market/state/market';
import type { SeatOption } from '../rules/seatLevelsLists';

export const types = typesOf('seats', {
  plain: [
    'SET_SEATS_FROM_CACHE',
    'SET_SEAT_LEVEL_VALUE',
    'SET_SEAT_SCANNED_VALUE',
    'SET_SELECTED_SEAT_PATH',
    'RETRY_SEATS',
    'CONFIRM_SEAT',
    'RESTORE_SEAT_FROM_CACHE',
  ],
  requests: ['GET_SEATS'],
});

type VenueId = string | null;
type Asked = { marketId: string; marketUrlParam: MarketUrlParam; venueId: VenueId };

export const getSeats = (marketId: string, marketUrlParam: MarketUrlParam, venueId: VenueId) => ({
  type: types.GET_SEATS.START,
  payload: { marketId, marketUrlParam, venueId },
});
export const getSeatsRequest = () => ({ type: types.GET_SEATS.REQUEST });
/**
 * Success and failure both repeat what was asked, so an answer can be matched with its market and
 * venue.
 */
export const getSeatsSuccess = (response: SeatMap, payload: Asked & { seatPath: string[] }) => ({
  type: types.GET_SEATS.SUCCESS,
  response,
  payload,
});
export const getSeatsFailure = (error: unknown, payload: Asked) => ({
  type: types.GET_SEATS.FAILURE,
  error,
  payload,
});
export const setSeatsFromCache = (venueId: VenueId, cachedSeats: SeatMap, seatPath: string[]) => ({
  type: types.SET_SEATS_FROM_CACHE,
  payload: { venueId, cachedSeats, seatPath },
});
export const retrySeats = () => ({ type: types.RETRY_SEATS });

export const setSeatLevelValue = (level: number, item: string) => ({
  type: types.SET_SEAT_LEVEL_VALUE,
  payload: { level, item },
});
/**
 * The path comes with a list of options for each level, the shape that `prepareSeatLevelsLists`
 * returns.
 */
export const setScannedValue = (seatPath: string[], seatValues: SeatOption[][]) => ({
  type: types.SET_SEAT_SCANNED_VALUE,
  payload: { seatPath, seatValues },
});
/** The device keeps the path for this venue. */
export const confirmSeat = () => ({ type: types.CONFIRM_SEAT });
export const restoreSeatFromStorage = (seatPath: string[], venueId: VenueId) => ({
  type: types.RESTORE_SEAT_FROM_CACHE,
  payload: { seatPath, venueId },
});

/**
 * A creator missing from this union adds nothing to the shared `Actions` type.
 */
declare module '@/core/state/Actions' {
  interface Actions extends Made<
    | typeof getSeats
    | typeof getSeatsRequest
    | typeof getSeatsSuccess
    | typeof getSeatsFailure
    | typeof setSeatsFromCache
    | typeof retrySeats
    | typeof setSeatLevelValue
    | typeof setScannedValue
    | typeof confirmSeat
    | typeof restoreSeatFromStorage
  > {}
}
