import { config } from '@/core/config/config';
import { routeTo } from './routeTo';

/** The brand's list of tickets: the one with tabs, or the plain one. */
export const ticketsListRoute = () =>
  routeTo(config.enableTabbedTickets ? 'TabbedTicketsPage' : 'TicketsPage');
