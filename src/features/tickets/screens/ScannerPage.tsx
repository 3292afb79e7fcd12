/*
 * Turns a scanned code into a saved ticket. A code that is already in the list leads to a
 * question, back or show, and sends nothing; a new one is remembered in `sentCode` and posted. The
 * answer comes back through the save status in the store, which the form uses as well, so the
 * handlers first ask `isWaiting` whether it belongs to this scanner. Success swaps the scanner for
 * the form, failure closes it.
 */
import { useRef } from 'react';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppStore } from '@/core/state/hooks';
import { useRequestOutcome } from '@/core/state/outcomes/useRequestOutcome';
import { texts } from '@/core/texts/texts';
import { showAlert } from '@/platform/alert/alert';
import { toast } from '@/platform/toast/toast';
import { CodeScanner } from '@/ui/scanner/CodeScanner';
import { openTicket } from '../navigation/openTicket';
import { TICKETS_TYPES } from '../rules/ticketsTypes';
import { saveTicket, ticketRead } from '../state/ticketActions';
import { selectSaveTicketStatus, selectTickets, selectTicketsPageTab } from '../state/ticketsSelectors';

/** Adds the ticket whose code the camera reads, as one of the kind whose tab is open, and hands over to the form. */
export function ScannerPage(screen: ScreenProps<'ScannerPage'>) {
  const { navigator } = screen;
  const { getState, dispatch } = useAppStore();
  // A ref, since no drawing depends on it and the outcome handlers need the latest value. It stays
  // undefined until a code is sent.
  const sentCode = useRef<string>(undefined);
  // Reads the store at the time of the call, so after a save it searches the list as it is then.
  const ticketOf = (code?: string) => selectTickets(getState()).find(({ ticketCode }) => ticketCode === code);

  const onRead = (ticketCode: string) => {
    const held = ticketOf(ticketCode);
    if (held) {
      return showAlert(texts.doubleScanTicketTitle, texts.doubleScanTicketText, [
        {
          text: texts.back.toUpperCase(),
          style: 'cancel',
          // The alert can outlast the page; without the check the pop would close whatever lies on
          // top.
          onPress: () => isOnTop(screen) && navigator.pop(),
        },
        { text: texts.show.toUpperCase(), onPress: () => openTicket(held, screen, dispatch) },
      ]);
    }
    // The open tab decides the kind: page 0 gives true, page 1 gives false.
    const seasonTicket = selectTicketsPageTab(getState()) === TICKETS_TYPES.SEASON_TICKETS.page;
    sentCode.current = ticketCode;
    dispatch(ticketRead(ticketCode));
    dispatch(saveTicket({ ticketCode, seasonTicket }, 'POST'));
  };

  // A late answer to a scanner that was closed is none for this one.
  const isWaiting = () => sentCode.current !== undefined && isOnTop(screen);
  useRequestOutcome(selectSaveTicketStatus, {
    onSuccess() {
      if (!isWaiting()) return;
      // Replaced, not pushed, so that going back from the form does not lead to the camera again.
      navigator.replace(
        routeTo('TicketForm', { ticket: ticketOf(sentCode.current) ?? {}, renderedFromScanner: true }),
      );
      toast.show(texts.saveTicketSuccess);
    },
    onFailure() {
      if (!isWaiting()) return;
      navigator.pop();
      toast.show(texts.saveTicketFail);
    },
  });

  return <CodeScanner onRead={onRead} />;
}
