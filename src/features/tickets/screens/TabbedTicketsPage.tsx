/*
 * Shows a pager with one list per ticket type, under tabs that follow the same page number in the
 * store. A tap on a tab and a swipe both dispatch `setTicketsPageTab`; the tabs redraw from the
 * store, and the pager is moved through its ref when the stored tab changes. Each ticket lands in
 * just one list, since `pageOfTicket` gives 0 for a season ticket and 1 for the rest, a missing
 * `seasonTicket` included.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import type { PagerHandle } from '@/platform/Pager/contract';
import { Pager } from '@/platform/Pager/Pager';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { TicketList } from '../components/list/TicketList';
import { TicketTabs } from '../components/list/TicketTabs';
import { stylize } from '../components/ticketStyles';
import { openTicket } from '../navigation/openTicket';
import { openTicketScanner } from '../navigation/openTicketScanner';
import { pageOfTicket, TICKETS_TYPES } from '../rules/ticketsTypes';
import { setTicketsPageTab } from '../state/ticketActions';
import { selectTickets, selectTicketsPageTab } from '../state/ticketsSelectors';

/** Season tickets and the others side by side, and the way to add one. */
export function TabbedTicketsPage(screen: ScreenProps<'TabbedTicketsPage'>) {
  const store = useAppStore();
  const tickets = useAppSelector(selectTickets);
  const selectedPage = useAppSelector(selectTicketsPageTab);
  // Keeps the tab that was open at the first render. The pager gets this fixed value as its start,
  // and later moves go through the ref alone.
  const [firstPage] = useState(selectedPage);
  const pager = useRef<PagerHandle>(null);

  // Serves taps and swipes alike, so the store holds the one page number that both tabs and pager
  // go by.
  const setPage = (page: number) => store.dispatch(setTicketsPageTab(page));
  // The form chooses a tab too.
  useStoreChange(selectTicketsPageTab, page => pager.current?.setPage(page));

  return (
    <View style={stylize('pageContainer')}>
      <TicketTabs selectedPage={selectedPage} setPage={setPage} />
      <Pager ref={pager} initialPage={firstPage} onPageSelected={setPage}>
        {Object.values(TICKETS_TYPES).map(({ id, page }) => (
          <TicketList
            key={id}
            tickets={tickets.filter(ticket => pageOfTicket(ticket) === page)}
            onEditTicket={ticket => openTicket(ticket, screen, store.dispatch)}
          />
        ))}
      </Pager>
      <SubmitButton buttonText={texts.addTicket} onPress={() => openTicketScanner(screen, store)} />
    </View>
  );
}
