import type { Id } from '@/api/records';
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import { statusOfFlags } from '@/core/state/outcomes/requestStatus';
import type { RootState } from '@/core/state/RootState';

const field = fieldsOf('ticketsReducer');

export const selectTickets = field('userTickets');
/** The ticket code that the guest is working on. */
export const selectTicketCode = field('code');
/** The slice doesn't tell a save that succeeded from none at all: only the end of one counts. */
export const selectSaveTicketStatus = ({ ticketsReducer: tickets }: RootState) =>
  statusOfFlags(tickets.get('isSaving'), !tickets.get('error'), tickets.get('error'));
export const selectTicketsPageTab = field('ticketsPageTab');
export const selectTicketsRequest = field('getTicketsRequest');

export const selectTicket = (state: RootState, id: Id) =>
  selectTickets(state).find(ticket => ticket.id === id);
export const selectIsConsuming = (state: RootState, id: Id) =>
  state.ticketsReducer.get('consuming').includes(id);
export const selectIsVerifying = (state: RootState, id: Id) =>
  state.ticketsReducer.get('verifying').includes(id);

/** Not when it is gone, consumed, or on its way there. */
export function selectCanConsumeTicket(state: RootState, id: Id) {
  const ticket = selectTicket(state, id);
  return Boolean(ticket?.consumable && !ticket.consumed) && !selectIsConsuming(state, id);
}
