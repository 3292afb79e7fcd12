import { IRequestData, type RequestData } from '@/core/state/requestStatus';
import type { SeatMap } from '@/api/records';
import type { Slice } from '@/core/state/slice';

/** The newer seat choice. The seat screens of this build use `seatReducer`; headers read this one too. */
export type SeatsState = {
  seatLevels: string[];
  seatValues: unknown[];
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

export const seats: Slice<SeatsState> = {
  initial: () => ({
    seatLevels: [],
    seatValues: [],
    seatMap: {},
    seatPath: [],
    seatsRequest: { ...IRequestData },
    seatPathConfirmed: false,
    venueId: null,
  }),
  handlers: {},
};
