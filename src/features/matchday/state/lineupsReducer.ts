import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import type { FirstGenerationSlice } from '@/core/state/slice';
import type { LineupsData } from './matchdayActions';

const idle = { updating: false, request: false, success: false, failure: false, updatingFailure: false };
const noLineups: LineupsData = { players: [], homeTeam: {}, awayTeam: {} };

type LineupsFields = {
  /** The event last asked for: replies for any other are dropped. */
  eventId?: string;
  getLineupsData: typeof idle;
  lineups: LineupsData;
  selectedTeamPage: number;
};

declare module '@/core/state/RootState' {
  interface RootState {
    lineupsReducer: MapOf<LineupsFields>;
  }
}

const initial = () => mapOf<LineupsFields>({ getLineupsData: idle, lineups: noLineups, selectedTeamPage: 0 });

export const lineupsReducer: FirstGenerationSlice<LineupsFields> = {
  initial,
  handlers: {
    GET_LINEUPS_DATA_REQUEST: (state, { eventId, updating }) =>
      state.merge({
        eventId,
        getLineupsData: { ...idle, request: !updating, updating },
        lineups: updating && state.get('eventId') === eventId ? state.get('lineups') : noLineups,
      }),
    GET_LINEUPS_DATA_SUCCESS: (state, { eventId, serverResponse }) =>
      state.get('eventId') === eventId
        ? state.merge({
            getLineupsData: { ...idle, success: true },
            lineups: { ...state.get('lineups'), ...serverResponse },
          })
        : state,
    GET_LINEUPS_DATA_FAILURE: (state, { eventId, updating }) =>
      state.get('eventId') === eventId
        ? state.set('getLineupsData', { ...idle, failure: !updating, updatingFailure: updating })
        : state,
    [actionTypes.SET_TEAM_PAGE]: (state, { page }) => state.set('selectedTeamPage', page),
    [actionTypes.RELOAD_APP]: initial,
  },
};
