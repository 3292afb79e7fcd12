import { List, Map, type MapOf } from 'immutable';
import type { TicketRecord } from '@/api/records';
import { requestMap, type RequestMap } from '@/core/state/requestStatus';
import type { FirstGenerationSlice } from '@/core/state/slice';

type Tab = { index: number; category: string };

export type TicketsFields = {
  code: string | null;
  userTickets: List<TicketRecord>;
  isSaving: boolean;
  error: unknown;
  tab: MapOf<Tab>;
  ticketsPageTab: number;
  getTicketsRequest: RequestMap;
  consumeTicketRequest: RequestMap;
  verifyTicketRequest: RequestMap;
};

declare module '@/core/state/RootState' {
  interface RootState {
    ticketsReducer: MapOf<TicketsFields>;
  }
}

export const ticketsReducer: FirstGenerationSlice<TicketsFields> = {
  initial: () =>
    Map<TicketsFields>({
      code: null,
      userTickets: List(),
      isSaving: false,
      error: null,
      tab: Map<Tab>({ index: 0, category: 'season' }),
      ticketsPageTab: 0,
      getTicketsRequest: requestMap(),
      consumeTicketRequest: requestMap(),
      verifyTicketRequest: requestMap(),
    }),
  handlers: {},
};
