import type { SeatMap } from '@/api/records';
import { requestAt, RequestStatus, type RequestData } from '@/core/state/outcomes/requestStatus';
import type { Slice } from '@/core/state/slice';
import { CHOOSE_ITEM, fitSeatPath, prepareSeatLevelsLists, type SeatOption } from '../rules/seatLevelsLists';
import { types } from './newerSeatActions';

/** The newer seat choice. The seat screens of this build use `seatReducer`; headers read this one too. */
type SeatsState = {
  seatLevels: string[];
  seatValues: SeatOption[][];
  seatMap: NonNullable<SeatMap['values']>;
  seatPath: string[];
  seatsRequest: RequestData<SeatMap>;
  seatPathConfirmed: boolean;
  venueId: string | null;
};

declare module '@/core/state/RootState' {
  interface RootState {
    seats: SeatsState;
  }
}

const withoutMap = (status: RequestStatus) => ({
  seatLevels: [],
  seatValues: [],
  seatMap: {},
  seatsRequest: requestAt(status),
  venueId: null,
});

function withMap(data: SeatMap, stored: Pick<SeatsState, 'seatPath' | 'venueId'>): SeatsState {
  const seatLevels = data.levelNames ?? [];
  const seatPath = fitSeatPath(data, stored.seatPath);
  return {
    seatLevels,
    seatValues: prepareSeatLevelsLists(data.values, seatLevels, seatPath),
    seatMap: data.values ?? {},
    seatPath,
    seatsRequest: requestAt(RequestStatus.SUCCESS, { data }),
    seatPathConfirmed: !seatPath.includes(CHOOSE_ITEM.value),
    venueId: stored.venueId,
  };
}

export const seats: Slice<SeatsState> = {
  initial: () => ({ ...withoutMap(RequestStatus.IDLE), seatPath: [], seatPathConfirmed: false }),
  handlers: {
    [types.GET_SEATS.REQUEST]: state => ({ ...state, ...withoutMap(RequestStatus.REQUEST), seatPath: [] }),
    [types.GET_SEATS.FAILURE]: state => ({ ...state, ...withoutMap(RequestStatus.FAILURE) }),
    [types.GET_SEATS.SUCCESS]: (_, { response, payload }) => withMap(response, payload),
    [types.SET_SEATS_FROM_CACHE]: (_, { payload }) => withMap(payload.cachedSeats, payload),

    [types.SET_SEAT_LEVEL_VALUE]: (state, { payload: { level, item } }) => {
      const chosen = [...state.seatPath.slice(0, level), item];
      const seatPath = state.seatLevels.map((_, index) => chosen[index] ?? CHOOSE_ITEM.value);
      // The lists up to this level stay: they may have come with a scanned seat.
      const seatValues = prepareSeatLevelsLists(state.seatMap, state.seatLevels, seatPath).map(
        (list, index) => (index <= level && state.seatValues[index]) || list,
      );
      return { ...state, seatPath, seatValues };
    },
    [types.SET_SEAT_SCANNED_VALUE]: (state, { payload }) => ({ ...state, ...payload }),
    [types.RESTORE_SEAT_FROM_CACHE]: (state, { payload }) => ({
      ...state,
      ...payload,
      seatPathConfirmed: payload.seatPath.length > 0,
    }),
    [types.CONFIRM_SEAT]: state => ({ ...state, seatPathConfirmed: true }),
  },
};
