import { List } from 'immutable';
import type { Id, TicketRecord } from '@/api/records';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { setFields } from '@/core/state/maps/setFields';
import { followRequest } from '@/core/state/outcomes/followRequest';
import { replace } from '@/core/state/outcomes/pagedList';
import {
  isLoading,
  requestMap,
  RequestStatus,
  type RequestData,
  type RequestMap,
} from '@/core/state/outcomes/requestStatus';
import { withoutOne } from '@/core/state/outcomes/runningIds';
import type { FirstGenerationSlice } from '@/core/state/slice';

type Tab = { index: number; category: string };

type TicketsFields = {
  /** The ticket code that the guest is working on. */
  code: string | null;
  userTickets: List<TicketRecord>;
  isSaving: boolean;
  /** Why the last ticket couldn't be saved. */
  error: unknown;
  tab: MapOf<Tab>;
  /** 0: season tickets, 1: one-time tickets. */
  ticketsPageTab: number;
  getTicketsRequest: RequestMap<TicketRecord>;
  consumeTicketRequest: RequestMap<TicketRecord>;
  verifyTicketRequest: RequestMap<TicketRecord>;
  /** The records above serve all tickets: these are the ids that requests are running for. */
  consuming: List<Id>;
  verifying: List<Id>;
};

type Tickets = MapOf<TicketsFields>;

declare module '@/core/state/RootState' {
  interface RootState {
    ticketsReducer: Tickets;
  }
}

const initial = (): Tickets =>
  mapOf<TicketsFields>({
    code: null,
    userTickets: List(),
    isSaving: false,
    error: null,
    tab: mapOf<Tab>({ index: 0, category: 'season' }),
    ticketsPageTab: 0,
    getTicketsRequest: requestMap<TicketRecord>(),
    consumeTicketRequest: requestMap<TicketRecord>(),
    verifyTicketRequest: requestMap<TicketRecord>(),
    consuming: List(),
    verifying: List(),
  });

const record = (fields: Partial<RequestData<TicketRecord>>) => setFields(requestMap<TicketRecord>(), fields);

const take = (state: Tickets, tickets: TicketRecord[] | null | undefined) =>
  Array.isArray(tickets) ? state.set('userTickets', List(tickets)) : state;

/** The answer to a change of one ticket is the whole list, and may be older than the use of another. */
const takeAfterChange = (state: Tickets, tickets: TicketRecord[] | null | undefined) => {
  const used = state.get('userTickets').filter(({ consumed }) => consumed);
  const stillUsed = (ticket: TicketRecord) => {
    const held = ticket.consumed ? undefined : used.find(({ id }) => id === ticket.id);
    return held ? { ...ticket, consumed: true, consumeTime: held.consumeTime } : ticket;
  };
  return take(state, tickets?.map(stillUsed));
};

const refreshed = (state: Tickets, silent: boolean, fields: Partial<RequestData<TicketRecord>>) =>
  silent ? state : state.set('getTicketsRequest', record(fields));

/** The request is for one ticket. */
const forTicket =
  (field: 'consumeTicketRequest' | 'verifyTicketRequest', running: 'consuming' | 'verifying') =>
  (state: Tickets, request: RequestData<TicketRecord>, { id }: { id: Id }) =>
    state
      .update(running, ids => (isLoading(request.status) ? ids.push(id) : withoutOne(ids, id)))
      .set(field, record(request));

/** The answer is the ticket as it is now. */
const takeTicket = (state: Tickets, { serverResponse: ticket }: { serverResponse: TicketRecord | null }) =>
  ticket ? state.update('userTickets', tickets => replace(tickets, ticket.id, ticket)) : state;

export const ticketsReducer: FirstGenerationSlice<TicketsFields> = {
  initial,
  handlers: {
    [actionTypes.SET_TICKETS]: (state, { tickets }) => take(state, tickets),

    [actionTypes.GET_ALL_TICKETS_REQUEST]: (state, { silent }) =>
      refreshed(state, silent, { status: RequestStatus.REQUEST }),
    [actionTypes.GET_ALL_TICKETS_SUCCESS]: (state, { silent, serverResponse }) =>
      refreshed(take(state, serverResponse), silent, { status: RequestStatus.SUCCESS }),
    [actionTypes.GET_ALL_TICKETS_FAILURE]: (state, { silent, localTickets, error }) =>
      refreshed(take(state, localTickets), silent, { status: RequestStatus.FAILURE, error }),

    [actionTypes.TICKET_READ]: (state, { code }) => state.set('code', code),
    [actionTypes.SAVE_TICKET_REQUEST]: state => setFields(state, { error: null, isSaving: true }),
    [actionTypes.SAVE_TICKET_SUCCESS]: (state, { serverResponse }) =>
      setFields(takeAfterChange(state, serverResponse), { error: null, isSaving: false }),
    [actionTypes.SAVE_TICKET_FAILURE]: (state, { error }) =>
      setFields(state, { error: error || true, isSaving: false }),
    [actionTypes.REMOVE_TICKET]: (state, { tickets }) => takeAfterChange(state, tickets),
    [actionTypes.SET_TICKETS_PAGE_TAB]: (state, { ticketsPageTab }) =>
      state.set('ticketsPageTab', ticketsPageTab),

    ...followRequest('CONSUME_TICKET', forTicket('consumeTicketRequest', 'consuming'), takeTicket),
    ...followRequest('VERIFY_TICKET', forTicket('verifyTicketRequest', 'verifying'), takeTicket),

    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial()),
  },
};
