import type { TicketRecord } from '@/api/records';
import { apiRequest } from '@/core/requests/apiRequest';
import { path, inQuery } from '@/core/requests/path';
import { types as appTypes } from '@/core/session/appActions';
import { types as authTypes } from '@/core/session/authActions';
import type { RootState } from '@/core/state/RootState';
import { call, put } from '@/core/state/workers/effects';
import { requestWorker } from '@/core/state/workers/requestWorker';
import { every, latest, type Watcher } from '@/core/state/workers/watch';
import { hydrateTickets, types } from '../state/newerTicketActions';
import { offlineTicketsStore } from '../state/offlineTicketsStore';

const getTicketsRequest = (state: RootState, params: Record<string, unknown>) =>
  apiRequest(state, 'GET', path`/tickets${inQuery(params)}`);
const getTicketedCouponsParams = (state: RootState) => apiRequest(state, 'GET', path`/coupons/ticketed`);
const getGroupedTicketsParams = (state: RootState) => apiRequest(state, 'GET', path`/tickets/grouped`);
const getUpdateTicketParams = (state: RootState, fields: Partial<TicketRecord>) =>
  apiRequest(state, 'PUT', path`/tickets`, fields);
const getRemoveTicketParams = (state: RootState, { ticketId }: { ticketId: string }) =>
  apiRequest(state, 'DELETE', path`/tickets/${ticketId}`);
const getConsumeTicketParams = (state: RootState, id: string) =>
  apiRequest(state, 'GET', path`/tickets/${id}/consume`);

const callbackAlone: ('onSuccess' | 'onFailure')[] = ['onSuccess', 'onFailure'];

async function save(tickets: unknown) {
  if (Array.isArray(tickets)) await offlineTicketsStore.save(tickets);
}

function* hydrate() {
  const tickets = yield* call(offlineTicketsStore.load);
  if (Array.isArray(tickets)) yield* put(hydrateTickets(tickets));
}

export const onGetGroupedTickets = requestWorker(types.GET_GROUPED_TICKETS, getGroupedTicketsParams, {
  success: (response, { payload }) => ({ response, payload }),
  failure: (error, { payload }) => ({ error, payload }),
});
export const onUpdateTicket = requestWorker(types.TICKET_UPDATE, (state, { payload }) =>
  getUpdateTicketParams(state, payload),
);

export const ticketWorkers: Watcher[] = [
  latest(
    types.GET_TICKETS.START,
    requestWorker(types.GET_TICKETS, (state, { payload }) => getTicketsRequest(state, payload.params), {
      callbackAlone,
    }),
  ),
  latest(
    types.GET_TICKETED_COUPONS.START,
    requestWorker(types.GET_TICKETED_COUPONS, getTicketedCouponsParams),
  ),
  latest(
    types.TICKET_REMOVE.START,
    requestWorker(types.TICKET_REMOVE, (state, { payload }) => getRemoveTicketParams(state, payload), {
      callbackAlone,
    }),
  ),
  latest(
    types.CONSUME.START,
    requestWorker(types.CONSUME, (state, { payload }) => getConsumeTicketParams(state, payload.id), {
      success: response => ({ payload: { response } }),
      failure: error => ({ payload: { error } }),
    }),
  ),
  latest(types.GET_GROUPED_TICKETS.START, onGetGroupedTickets),
  latest(types.TICKET_UPDATE.START, onUpdateTicket),

  every(appTypes.GET_START_DATA.SUCCESS, ({ response }) => save(response.tickets)),
  every([types.GET_TICKETS.SUCCESS, types.TICKET_REMOVE.SUCCESS], ({ response }) => save(response)),
  latest([types.GET_TICKETS.FAILURE, appTypes.GET_START_DATA.FAILURE], hydrate),
  latest(authTypes.SIGN_OUT_SUCCESS, offlineTicketsStore.clear),
];
