import type { TicketRecord } from '@/api/records';
import { lostAnswerMiddleware } from '@/core/requests/lostAnswer';
import { path } from '@/core/requests/path';
import { actionTypes } from '@/core/state/actionTypes';
import { consumeTicket, setTickets } from './ticketActions';

/** A ticket that the server has consumed is used, whether or not its answer arrived. */
export const lostTicketAnswer = lostAnswerMiddleware(actionTypes.CONSUME_TICKET_FAILURE, {
  path: path`/tickets`,
  take: (tickets: TicketRecord[]) => setTickets(tickets),
  successIn(tickets, { id }) {
    const serverResponse = tickets.find(ticket => ticket.id === id && ticket.consumed);
    return (
      serverResponse && { ...consumeTicket(id), type: actionTypes.CONSUME_TICKET_SUCCESS, serverResponse }
    );
  },
});
