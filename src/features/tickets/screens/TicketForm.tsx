/*
 * Lets the guest name a ticket and choose its kind, then saves it and returns to the list. The
 * code comes from the route's ticket or from the store; name and kind live in local state until
 * `save` dispatches them. The answer arrives through the save status: failure shows an alert and
 * leaves the input as it is, success picks the tab of the saved kind and goes to the list. The
 * button appears only once there is a code to save.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { TicketRecord } from '@/api/records';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { ticketsListRoute } from '@/core/navigation/ticketsListRoute';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { isLoading } from '@/core/state/outcomes/requestStatus';
import { useRequestOutcome } from '@/core/state/outcomes/useRequestOutcome';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { showAlert } from '@/platform/alert/alert';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { FixedHeightScrollView } from '@/ui/layout/FixedHeightScrollView';
import { TicketDetailsInputs } from '../components/TicketDetailsInputs';
import { stylize } from '../components/ticketStyles';
import { pageOfTicket } from '../rules/ticketsTypes';
import { saveTicket, setTicketsPageTab, ticketRead } from '../state/ticketActions';
import { selectSaveTicketStatus, selectTicketCode, selectTickets } from '../state/ticketsSelectors';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    TicketForm: { ticket?: Partial<TicketRecord>; renderedFromScanner?: boolean };
  }
}

/** The guest's own name for a ticket, and its kind. */
export function TicketForm(screen: ScreenProps<'TicketForm'>) {
  const { navigator, route } = screen;
  const { getState, dispatch } = useAppStore();
  // The store is asked only when the route brings no ticket at all; a ticket without a code starts
  // the form without one.
  const [ticketCode, setTicketCode] = useState(
    route.ticket ? route.ticket.ticketCode : selectTicketCode(getState()),
  );
  // Only the first render reads the route, so later changes to the record do not overwrite what
  // the guest types.
  const [name, setName] = useState(route.ticket?.name ?? '');
  const [seasonTicket, setSeasonTicket] = useState(Boolean(route.ticket?.seasonTicket));
  const status = useAppSelector(selectSaveTicketStatus);

  // Takes over a code that is read while the form is open. The null that closing dispatches is
  // passed over, as is a code that arrives under another page.
  useStoreChange(selectTicketCode, code => code && isOnTop(screen) && setTicketCode(code));
  // The inner function is the cleanup: the code is cleared when the form unmounts, not when it
  // opens.
  useEffect(() => () => void dispatch(ticketRead(null)), [dispatch]);

  const save = (code: string) => {
    // Asks the store and not `status` from the last render, so a second press before the redraw
    // sends no second request.
    if (isLoading(selectSaveTicketStatus(getState()))) return;
    // A code that is in the list updates its ticket with PUT; an unknown one is added with POST.
    const isHeld = selectTickets(getState()).some(ticket => ticket.ticketCode === code);
    dispatch(saveTicket({ ticketCode: code, name, seasonTicket }, isHeld ? 'PUT' : 'POST'));
  };

  useRequestOutcome(selectSaveTicketStatus, {
    onFailure: () => showAlert(texts.ticketSaveErrorTitle, texts.ticketSaveErrorText),
    onSuccess() {
      if (!isOnTop(screen)) return;
      const list = ticketsListRoute();
      // Set before the navigation, so the list comes up on the right tab: a season ticket gives
      // page 0.
      dispatch(setTicketsPageTab(pageOfTicket({ seasonTicket })));
      // A list that is already among the routes is returned to, which avoids a second one on top
      // of it.
      if (navigator.getCurrentRoutes().some(({ title }) => title === list.title)) navigator.popToRoute(list);
      else navigator.push(list);
    },
  });

  return (
    <View style={stylize('pageContainer')}>
      <FixedHeightScrollView>
        <TicketDetailsInputs
          value={name}
          isSeasonTicket={seasonTicket}
          onChangeTicketName={setName}
          onSwitchTicketType={setSeasonTicket}
        />
      </FixedHeightScrollView>
      {!!ticketCode && <SubmitButton isLoading={isLoading(status)} onPress={() => save(ticketCode)} />}
    </View>
  );
}
