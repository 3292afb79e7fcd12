import type { TicketRecord } from '@/api/records';
import type { Navigator } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import type { AppStore } from '@/core/state/hooks';
import { ticketRead } from '../state/ticketsActions';

export function openTicket(ticket: TicketRecord, navigator: Navigator, dispatch: AppStore['dispatch']) {
  dispatch(ticketRead(ticket.ticketCode));
  navigator.push(routeTo('TicketView', { ticket }));
}
