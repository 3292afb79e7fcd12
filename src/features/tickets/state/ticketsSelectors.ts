import { fieldsOf } from '@/core/state/fieldsOf';

const field = fieldsOf('ticketsReducer');

export const selectTickets = field('userTickets');
/** The ticket code that the guest is working on. */
export const selectTicketCode = field('code');
export const selectTicketSaving = field('isSaving');
export const selectSaveTicketError = field('error');
export const selectTicketsPageTab = field('ticketsPageTab');
export const selectTicketsRequest = field('getTicketsRequest');
export const selectConsumeTicketRequest = field('consumeTicketRequest');
export const selectVerifyTicketRequest = field('verifyTicketRequest');
