/*
 * Takes the guest from a list or the scanner to one ticket.
 */
import type { TicketRecord } from '@/api/records';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import type { AppStore } from '@/core/state/hooks';
import { ticketRead } from '../state/ticketActions';

export function openTicket(
  ticket: TicketRecord,
  page: Pick<ScreenProps, 'navigator' | 'route'>,
  dispatch: AppStore['dispatch'],
) {
  // A page that is no longer on top must not push.
  if (!isOnTop(page)) return;
  // Dispatched before the push, so the code is known when the next page first renders.
  dispatch(ticketRead(ticket.ticketCode));
  page.navigator.push(routeTo('TicketView', { ticket }));
}
