import type { TicketRecord } from '@/api/records';
import { storageSet } from '@/core/helpers/storage/storageSet';
import type { ToolbarPage } from '@/core/navigation/ToolbarRules';
import { fetchPlainly } from '@/core/requests/fetchPlainly';
import { path, serverUrl } from '@/core/requests/path';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { removeTicket as setRemainingTickets } from '@/features/tickets/state/ticketActions';
import { selectTickets } from '@/features/tickets/state/ticketsSelectors';
import { showAlert } from '@/platform/alert/alert';
import { confirmOnce } from '@/ui/system/confirmOnce';
import { backToTickets } from '../goBack';

/** Removes the page's ticket once the guest has agreed, and leaves for the list. */
export function removeTicket(store: AppStore, { route, navigator }: ToolbarPage) {
  const tickets = selectTickets(store.getState());
  const shown = route.title === 'TicketView' || route.title === 'TicketForm' ? route.ticket : undefined;
  const ticket = tickets.find(({ id }) => id === shown?.id);

  // A guest who has gone on in the meantime stays where they are.
  const leave = () => navigator.getCurrentRoutes().includes(route) && backToTickets(navigator);

  const remove = () => {
    if (!ticket) return leave();
    void fetchPlainly<TicketRecord[]>(store, {
      url: serverUrl(path`/tickets/${ticket.id}`),
      method: 'DELETE',
      successCallback(remaining) {
        void storageSet('tickets', JSON.stringify(remaining));
        store.dispatch(setRemainingTickets(remaining));
        leave();
      },
      errorCallback: () => showAlert(texts.removeTicketErrorTitle, texts.removeTicketErrorText),
    });
  };
  confirmOnce(texts.removeTicketAlertTitle, texts.removeTicketAlertText, remove, { cancelable: true });
}
