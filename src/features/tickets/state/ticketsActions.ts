import type { TicketRecord } from '@/api/records';
import { config } from '@/core/config/config';
import { actionTypes } from '@/core/state/actionTypes';

const request = (type: string, path = '') => ({ type, url: `${config.apiUrl}/tickets${path}`, isRSAA: true });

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

export const consumeTicket = (id: string) => ({
  ...request(actionTypes.CONSUME_TICKET, `/${id}/consume`),
  id,
});
export const verifyTicket = (id: string) => ({ ...request(actionTypes.VERIFY_TICKET, `/${id}/check`), id });
