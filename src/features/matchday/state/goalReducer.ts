import type { OpeningGoalData } from '@/api/records';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import type { FirstGenerationSlice } from '@/core/state/slice';

type GoalFields = Omit<OpeningGoalData, 'guess'> & {
  /** The event last asked for: replies for any other are dropped. */
  eventId?: string;
  guess?: OpeningGoalData['guess'];
  openingGoalLoading: boolean;
  openingGoalError: boolean;
  setPlayerLoading: boolean;
  setPlayerError: boolean;
};

declare module '@/core/state/RootState' {
  interface RootState {
    goalReducer: MapOf<GoalFields>;
  }
}

const initial = () =>
  mapOf<GoalFields>({
    openingGoalLoading: false,
    openingGoalError: false,
    setPlayerLoading: false,
    setPlayerError: false,
    players: [],
  });

const forEvent = (goal: MapOf<GoalFields>, eventId: string, fields: Partial<GoalFields>) =>
  goal.get('eventId') === eventId ? goal.merge(fields) : goal;

export const goalReducer: FirstGenerationSlice<GoalFields> = {
  initial,
  handlers: {
    LOAD_OPENING_GOAL_REQUEST: (goal, { eventId }) =>
      (goal.get('eventId') === eventId ? goal : initial()).merge({
        eventId,
        openingGoalLoading: true,
        openingGoalError: false,
      }),
    LOAD_OPENING_GOAL_SUCCESS: (goal, { eventId, serverResponse: reply }) =>
      forEvent(goal, eventId, {
        ...reply,
        eventId,
        players: reply?.players === undefined ? goal.get('players') : (reply.players ?? []),
        guess: reply?.guess ?? null,
        openingGoalLoading: false,
        openingGoalError: false,
      }),
    LOAD_OPENING_GOAL_FAILURE: (goal, { eventId }) =>
      forEvent(goal, eventId, { openingGoalLoading: false, openingGoalError: true }),
    SET_PLAYER_REQUEST: (goal, { eventId }) =>
      forEvent(goal, eventId, { setPlayerLoading: true, setPlayerError: false }),
    SET_PLAYER_SUCCESS: (goal, { eventId, serverResponse: guess }) =>
      forEvent(goal, eventId, { guess, setPlayerLoading: false, setPlayerError: false }),
    SET_PLAYER_FAILURE: (goal, { eventId }) =>
      forEvent(goal, eventId, { setPlayerLoading: false, setPlayerError: true }),
    [actionTypes.RELOAD_APP]: initial,
  },
};
