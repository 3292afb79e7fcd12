import type { Guest } from '../state/guests';
import type { Endpoints } from '../wire/endpoint';
import { unsigned, withBody } from '../wire/endpoint';
import { found, Refusal, withId } from '../wire/Refusal';
import { flag, nullable, object, text } from '../wire/shape';

export const ticketsEndpoints: Endpoints = {
  'GET /tickets': ({ guest }) => guest.tickets,

  // The guest's own name for a ticket.
  'PUT /tickets': withBody(
    object({ ticketCode: text, seasonTicket: flag, name: nullable(text) }),
    ({ guest, body: { ticketCode, name } }) => {
      const ticket = guest.tickets.find(other => other.ticketCode === ticketCode);
      found(ticket, 'ticket').name = name ?? '';
      return guest.tickets;
    },
  ),

  'GET /tickets/{id}/consume': ({ guest, id }) => {
    const ticket = findTicket(guest, id);
    if (ticket.consumed) throw new Refusal(400, 'Lippu on jo käytetty');
    return Object.assign(ticket, { consumed: true, consumeTime: Date.now() });
  },
  'GET /tickets/{id}/check': ({ guest, id }) => findTicket(guest, id),

  'DELETE /tickets/{id}': unsigned(({ guest, id }) => {
    const removed = findTicket(guest, id);
    guest.tickets = guest.tickets.filter(ticket => ticket !== removed);
    return guest.tickets;
  }),
};

const findTicket = ({ tickets }: Guest, id: string) => withId(tickets, id, 'ticket');
