/*
 * Answers the calls by which a guest lists, adds, renames, uses and deletes tickets. The handlers
 * work on the guest's own list: those that change the list reply with the whole of it, while
 * consuming and checking reply with one ticket. Adding and renaming go by the ticket code, the
 * paths with an id by the id given here.
 */
import { randomUUID } from 'node:crypto';
import type { Guest } from '../state/guests';
import type { Endpoints } from '../wire/endpoint';
import { unsigned, withBody } from '../wire/endpoint';
import { found, Refusal, withId } from '../wire/Refusal';
import { flag, nullable, object, optional, text } from '../wire/shape';

/** The one code that is refused. */
const NO_TICKET = 'EI-LIPPU';

export const ticketsEndpoints: Endpoints = {
  'GET /tickets': ({ guest }) => guest.tickets,

  // A code that the camera has read. One that the guest holds already changes nothing.
  'POST /tickets': withBody(
    object({ ticketCode: text, seasonTicket: flag, name: optional(nullable(text)) }),
    ({ guest, body: { ticketCode, seasonTicket, name } }) => {
      if (ticketCode === NO_TICKET) throw new Refusal(400, 'Koodi ei ole lippu');
      // A second POST with a held code also leaves its name and kind as they were; changing those
      // takes the PUT.
      if (!guest.tickets.some(other => other.ticketCode === ticketCode)) {
        const id = `lippu-${randomUUID()}`;
        guest.tickets.push({
          id,
          ticketCode,
          barcode: ticketCode,
          name: name ?? '',
          seasonTicket,
          editable: true,
        });
      }
      return guest.tickets;
    },
  ),

  // The guest's own name for a ticket, and its kind.
  'PUT /tickets': withBody(
    object({ ticketCode: text, seasonTicket: flag, name: nullable(text) }),
    ({ guest, body: { ticketCode, name, seasonTicket } }) => {
      const ticket = guest.tickets.find(other => other.ticketCode === ticketCode);
      // A null name is stored as an empty string, as when a ticket is added without one.
      Object.assign(found(ticket, 'ticket'), { name: name ?? '', seasonTicket });
      return guest.tickets;
    },
  ),

  'GET /tickets/{id}/consume': ({ guest, id }) => {
    const ticket = findTicket(guest, id);
    if (ticket.consumed) throw new Refusal(400, 'Lippu on jo käytetty');
    // Changes the ticket within the list, so a second call finds it consumed and is refused with
    // 400.
    return Object.assign(ticket, { consumed: true, consumeTime: Date.now() });
  },
  'GET /tickets/{id}/check': ({ guest, id }) => findTicket(guest, id),

  'DELETE /tickets/{id}': unsigned(({ guest, id }) => {
    const removed = findTicket(guest, id);
    // Compares by identity and puts a new array in place, so the reply must read the guest's list
    // afterwards.
    guest.tickets = guest.tickets.filter(ticket => ticket !== removed);
    return guest.tickets;
  }),
};

const findTicket = ({ tickets }: Guest, id: string) => withId(tickets, id, 'ticket');
