import type { OpeningGoalData } from '@/api/records';
import { config } from '@/core/config/config';
import type { Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';

/** The contest for the opening goal, with the players of both teams. */
export const loadOpeningGoal = (eventId: string) => ({
  type: actionTypes.LOAD_OPENING_GOAL,
  url: `${config.apiUrl}/events/${eventId}/openinggoal`,
  isRSAA: true,
  eventId,
});

/** `updating`: the lineups are shown already. */
export const getLineupsData = (eventId: string, updating = false) => ({
  type: actionTypes.GET_LINEUPS_DATA,
  url: `${config.apiUrl}/events/${eventId}/lineups`,
  isRSAA: true,
  updating,
});

declare module '@/core/state/Actions' {
  interface Actions
    extends Requested<typeof loadOpeningGoal, OpeningGoalData>, Requested<typeof getLineupsData> {}
}
