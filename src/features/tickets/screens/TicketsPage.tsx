import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { TicketCardList } from '../components/list/TicketCardList';
import { openTicket } from '../navigation/openTicket';
import { selectTickets } from '../state/ticketsSelectors';

/** All tickets in one list, for brands whose guests add none themselves. */
export function TicketsPage(screen: ScreenProps<'TicketsPage'>) {
  const dispatch = useAppDispatch();
  const tickets = useAppSelector(selectTickets);
  return <TicketCardList tickets={tickets} onEditTicket={ticket => openTicket(ticket, screen, dispatch)} />;
}
