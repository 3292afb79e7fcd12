/*
 * Builds actions for ticket requests and for the plain changes around them. A request creator
 * makes only the START action; success and failure have their shapes declared at the end, where
 * `Actions` is extended. Some names also exist in `ticketActions` with other arguments and shapes,
 * so the import path matters: `removeTicket` takes an id here and the remaining tickets there.
 */
import type { CouponRecord, TicketRecord } from '@/api/records';
import type { Made, Worked } from '@/core/state/Actions';
import { typesOf } from '@/core/state/createType';
import { metaOf, type Callbacks } from '@/core/state/workers/callbacks';

/*
 * Requests whose replies no slice keeps, only the device's offline copy. The pages use `ticketActions`.
 */

export const types = typesOf('tickets', {
  plain: ['HYDRATE_TICKETS', 'SET_TICKETS', 'SET_TICKET', 'RELEASE_TICKET'],
  requests: [
    'GET_TICKETS',
    'GET_TICKETED_COUPONS',
    'GET_GROUPED_TICKETS',
    'CONSUME',
    'TICKET_UPDATE',
    'TICKET_REMOVE',
  ],
});

/**
 * Callbacks travel in `meta`, apart from the request's own data. Called without arguments it sends
 * an empty `params` object.
 */
export const getTickets = (callbacks: Callbacks = {}, params: Record<string, unknown> = {}) => ({
  type: types.GET_TICKETS.START,
  meta: metaOf(callbacks),
  payload: { params },
});
/** Coupons that belong to tickets. */
export const getTicketedCoupons = () => ({ type: types.GET_TICKETED_COUPONS.START });
/**
 * `silent` sits in the payload because both replies are declared to carry it too.
 */
export const getGroupedTickets = (silent = false) => ({
  type: types.GET_GROUPED_TICKETS.START,
  payload: { silent },
});
export const updateTicket = (payload: Partial<TicketRecord>) => ({
  type: types.TICKET_UPDATE.START,
  payload,
});
/**
 * Starts the removal of one ticket; its success is typed as a list of tickets, not as the removed
 * one.
 */
export const removeTicket = (ticketId: string, callbacks: Callbacks = {}) => ({
  type: types.TICKET_REMOVE.START,
  payload: { ticketId },
  meta: metaOf(callbacks),
});
/**
 * Its success may carry null as `response`, so a reader has to allow for a missing ticket.
 */
export const consumeTicket = (id: string) => ({ type: types.CONSUME.START, payload: { id } });

/** The offline copy, for whoever will show it. */
export const hydrateTickets = (tickets: TicketRecord[]) => ({
  type: types.HYDRATE_TICKETS,
  payload: { tickets },
});
/**
 * The list lies under `payload`, whereas the action of the same name in `ticketActions` has
 * `tickets` at the top level.
 */
export const setTickets = (tickets: TicketRecord[]) => ({ type: types.SET_TICKETS, payload: { tickets } });
export const setTicket = (ticket: TicketRecord) => ({ type: types.SET_TICKET, payload: { ticket } });
export const releaseTicket = () => ({ type: types.RELEASE_TICKET });

/**
 * Derived from the creator, so a change to its payload reaches the declared replies as well.
 */
type Silent = Pick<ReturnType<typeof getGroupedTickets>, 'payload'>;

/**
 * Plain creators go through `Made`, requests through `Worked`; a new creator has to be added here
 * for `Actions` to include it.
 */
declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<typeof hydrateTickets | typeof setTickets | typeof setTicket | typeof releaseTicket>,
      Worked<typeof getTickets, TicketRecord[]>,
      Worked<typeof getTicketedCoupons, CouponRecord[]>,
      Worked<
        typeof getGroupedTickets,
        unknown,
        { success: Silent & { response: unknown }; failure: Silent & { error: unknown } }
      >,
      Worked<typeof updateTicket, TicketRecord[]>,
      Worked<typeof removeTicket, TicketRecord[]>,
      Worked<
        typeof consumeTicket,
        TicketRecord,
        { success: { payload: { response: TicketRecord | null } }; failure: { payload: { error: unknown } } }
      > {}
}
