import type { Map } from 'immutable';
import { List } from 'immutable';
import { mapOf, type MapOf } from '@/core/state/MapOf';
import type { FirstGenerationSlice } from '@/core/state/slice';

export type GoalFields = {
  openingGoalLoading: boolean;
  openingGoalError: unknown;
  setPlayerLoading: boolean;
  setPlayerError: unknown;
  players: List<Map<string, unknown>>;
};

declare module '@/core/state/RootState' {
  interface RootState {
    goalReducer: MapOf<GoalFields>;
  }
}

export const goalReducer: FirstGenerationSlice<GoalFields> = {
  initial: () =>
    mapOf<GoalFields>({
      openingGoalLoading: false,
      openingGoalError: false,
      setPlayerLoading: false,
      setPlayerError: false,
      players: List(),
    }),
  handlers: {},
};
