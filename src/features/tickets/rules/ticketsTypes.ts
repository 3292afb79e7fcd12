import type { TicketRecord } from '@/api/records';

/** The tabs of the tabbed list; `title` is the key of a text. */
export const TICKETS_TYPES = {
  SEASON_TICKETS: { id: 'seasonTickets', page: 0, title: 'seasonTicket' },
  ONE_TIME_TICKETS: { id: 'oneTimeTickets', page: 1, title: 'oneTimeTicket' },
} as const;

export const pageOfTicket = ({ seasonTicket }: Pick<TicketRecord, 'seasonTicket'>) =>
  TICKETS_TYPES[seasonTicket ? 'SEASON_TICKETS' : 'ONE_TIME_TICKETS'].page;
