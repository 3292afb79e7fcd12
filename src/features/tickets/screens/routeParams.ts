/*
 * Declares which parameters the ticket view and the ticket form take.
 */
import type { TicketRecord } from '@/api/records';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    TicketView: { ticket: TicketRecord };
    TicketForm: { ticket?: TicketRecord; renderedFromScanner?: boolean };
  }
}
