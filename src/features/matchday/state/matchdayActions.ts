import type { LineupPlayer, LineupTeam, OpeningGoalData, OpeningGoalGuess } from '@/api/records';
import { path, serverUrl } from '@/core/requests/path';
import type { Made, Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { pressOn } from '@/core/state/outcomes/newestPress';

/** The contest for the opening goal, with the players of both teams. */
export const loadOpeningGoal = (eventId: string) => ({
  type: actionTypes.LOAD_OPENING_GOAL,
  url: serverUrl(path`/events/${eventId}/openinggoal`),
  isRSAA: true,
  eventId,
});

/** `updating`: the lineups are shown already. */
export const getLineupsData = (eventId: string, updating = false) => ({
  type: actionTypes.GET_LINEUPS_DATA,
  url: serverUrl(path`/events/${eventId}/lineups`),
  isRSAA: true,
  updating,
  eventId,
});

export const setPlayer = (eventId: string, choice: OpeningGoalGuess & { teamId?: string }) => ({
  type: actionTypes.SET_PLAYER,
  url: serverUrl(path`/events/${eventId}/goalmaker`),
  method: 'PUT',
  payload: choice,
  press: pressOn(`guess for ${eventId}`),
  isRSAA: true,
  eventId,
});

export const setTeamPage = (page: number) => ({ type: actionTypes.SET_TEAM_PAGE, page });

export type LineupsData = {
  players?: LineupPlayer[] | null;
  homeTeam?: Partial<LineupTeam> | null;
  awayTeam?: Partial<LineupTeam> | null;
};

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Requested<typeof loadOpeningGoal, OpeningGoalData>,
      Requested<typeof getLineupsData, LineupsData>,
      Requested<typeof setPlayer, OpeningGoalGuess>,
      Made<typeof setTeamPage> {}
}
