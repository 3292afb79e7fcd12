import type { TicketRecord } from '@/api/records';
import { config } from '@/core/config/config';
import { reportError } from '@/platform/reportError';
import type { ToolbarPage } from '@/core/navigation/ToolbarRules';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { removeTicket as setRemainingTickets } from '@/features/tickets/state/ticketsActions';
import { showAlert } from '@/platform/alert/alert';
import { storage } from '@/platform/storage/storage';
import { backToTickets } from '../goBack';
import { fetchPlainly } from '@/core/requests/fetchPlainly';

/** Removes the page's ticket once the guest has agreed, and leaves for the list. */
export function removeTicket(store: AppStore, { route, navigator }: ToolbarPage) {
  const tickets = store.getState().ticketsReducer.get('userTickets');
  const shown = route.title === 'TicketView' || route.title === 'TicketForm' ? route.ticket : undefined;
  const ticket = tickets.find(({ id }) => id === shown?.id);

  const remove = () => {
    if (!ticket) return backToTickets(navigator);
    fetchPlainly<TicketRecord[]>(store, {
      url: `${config.apiUrl}/tickets/${ticket.id}`,
      method: 'DELETE',
      successCallback(remaining) {
        storage
          .setItem('tickets', JSON.stringify(remaining))
          .catch(error => reportError('Copy of the tickets', error));
        store.dispatch(setRemainingTickets(remaining));
        backToTickets(navigator);
      },
      errorCallback: () => showAlert(texts.removeTicketErrorTitle, texts.removeTicketErrorText),
    });
  };
  showAlert(texts.removeTicketAlertTitle, texts.removeTicketAlertText, [
    { text: texts.cancel, style: 'cancel' },
    { text: texts.ok, onPress: remove },
  ]);
}
