import { List, Map, type MapOf } from 'immutable';
import type { FirstGenerationSlice } from '@/core/state/slice';

export type SeatFields = {
  levelCodes: List<string>;
  levelNames: List<string>;
  values: Map<string, unknown>;
  seatSubmitted: boolean;
  submittedRoute: List<string>;
  selectedLabels: Map<string, unknown>;
  selectionValues: Map<string, unknown>;
  selectedValues: Map<string, unknown>;
  seatRouteToEvent: Map<string, unknown>;
  loadingError: unknown;
  seatDataLoading: boolean;
};

declare module '@/core/state/RootState' {
  interface RootState {
    seatReducer: MapOf<SeatFields>;
  }
}

export const seatReducer: FirstGenerationSlice<SeatFields> = {
  initial: () =>
    Map<SeatFields>({
      levelCodes: List(['level1', 'level2', 'level3']),
      levelNames: List(),
      values: Map(),
      seatSubmitted: false,
      submittedRoute: List(),
      selectedLabels: Map(),
      selectionValues: Map(),
      selectedValues: Map(),
      seatRouteToEvent: Map(),
      loadingError: null,
      seatDataLoading: false,
    }),
  handlers: {},
};
