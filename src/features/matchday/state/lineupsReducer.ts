import type { Map } from 'immutable';
import { fromJS } from 'immutable';
import { mapOf, type MapOf } from '@/core/state/MapOf';
import type { FirstGenerationSlice } from '@/core/state/slice';

export type LineupsFields = {
  getLineupsData: Map<string, unknown>;
  lineups: Map<string, unknown>;
  selectedTeamPage: number;
};

declare module '@/core/state/RootState' {
  interface RootState {
    lineupsReducer: MapOf<LineupsFields>;
  }
}

const deep = (fields: Record<string, unknown>) => fromJS(fields) as Map<string, unknown>;

export const lineupsReducer: FirstGenerationSlice<LineupsFields> = {
  initial: () =>
    mapOf<LineupsFields>({
      getLineupsData: deep({
        updating: false,
        request: false,
        success: false,
        failure: false,
        updatingFailure: false,
      }),
      lineups: deep({ players: [], homeTeam: { page: 0 }, awayTeam: { page: 1 } }),
      selectedTeamPage: 0,
    }),
  handlers: {},
};
