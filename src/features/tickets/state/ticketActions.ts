import type { Id, TicketRecord } from '@/api/records';
import { path, serverUrl } from '@/core/requests/path';
import type { Made, Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';

const request = <Type extends string>(type: Type, address = path``) => ({
  type,
  url: serverUrl(path`/tickets${address}`),
  isRSAA: true,
});

/** The start data's list. Without one the device's copy takes its place. */
export const setTickets = (tickets?: TicketRecord[] | null) => ({ type: actionTypes.SET_TICKETS, tickets });
/** The whole list; silent when nobody waits for it. */
export const getAllTickets = (silent = false) => ({ ...request(actionTypes.GET_ALL_TICKETS), silent });

/** POST for a code that was just read, PUT for a ticket that the guest holds. */
export const saveTicket = (
  payload: Pick<TicketRecord, 'ticketCode' | 'seasonTicket'> & { name?: string | null },
  method: 'POST' | 'PUT',
) => ({ ...request(actionTypes.SAVE_TICKET), method, payload });
/** The code that the guest is working on; null when the form closes. */
export const ticketRead = (code: string | null) => ({ type: actionTypes.TICKET_READ, code });
/** The server has removed a ticket, and this is what is left. */
export const removeTicket = (tickets: TicketRecord[]) => ({ type: actionTypes.REMOVE_TICKET, tickets });
/** 0: season tickets, 1: one-time tickets. */
export const setTicketsPageTab = (ticketsPageTab: number) => ({
  type: actionTypes.SET_TICKETS_PAGE_TAB,
  ticketsPageTab,
});

export const consumeTicket = (id: Id) => ({
  ...request(actionTypes.CONSUME_TICKET, path`/${id}/consume`),
  id,
});
export const verifyTicket = (id: Id) => ({ ...request(actionTypes.VERIFY_TICKET, path`/${id}/check`), id });

/** On its way to the slice a failure gets the device's copy: see `ticketsStorageMiddleware`. */
type AllTickets = Requested<typeof getAllTickets, TicketRecord[]> & {
  GET_ALL_TICKETS_FAILURE: { localTickets?: TicketRecord[] | null };
};

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<typeof setTickets | typeof ticketRead | typeof removeTicket | typeof setTicketsPageTab>,
      AllTickets,
      Requested<typeof saveTicket, TicketRecord[]>,
      Requested<typeof consumeTicket, TicketRecord>,
      Requested<typeof verifyTicket, TicketRecord> {}
}
