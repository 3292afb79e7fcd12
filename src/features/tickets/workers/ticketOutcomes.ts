import { actionTypes } from '@/core/state/actionTypes';
import { every, type Watcher } from '@/core/state/workers/watch';
import { texts } from '@/core/texts/texts';
import { toast } from '@/platform/toast/toast';

/** The guest learns what became of a ticket also after leaving its page. */
export const ticketOutcomes: Watcher[] = [
  every([actionTypes.CONSUME_TICKET_FAILURE, actionTypes.VERIFY_TICKET_FAILURE], () =>
    toast.show(texts.loadDataError),
  ),
  every(actionTypes.VERIFY_TICKET_SUCCESS, () => toast.show(texts.verifyTicketRequestSent)),
];
