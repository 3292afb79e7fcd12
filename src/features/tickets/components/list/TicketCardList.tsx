/*
 * Shows tickets as picture rows with pull-to-refresh, or an empty view when there are none. A pull
 * dispatches the request, and the outcome hook reports its end with a toast. The hook watches the
 * request in the store, so a refresh started elsewhere is reported as well.
 */
import { useState } from 'react';
import { FlatList, View } from 'react-native';
import { useAppDispatch } from '@/core/state/hooks';
import { useRequestOutcome } from '@/core/state/outcomes/useRequestOutcome';
import { texts } from '@/core/texts/texts';
import { RefreshControl } from '@/platform/RefreshControl/RefreshControl';
import { toast } from '@/platform/toast/toast';
import { getAllTickets } from '../../state/ticketActions';
import { selectTicketsRequest } from '../../state/ticketsSelectors';
import { refreshColors, stylize } from '../ticketStyles';
import { TicketCardRow } from './TicketCardRow';
import type { TicketListProps } from './TicketList';
import { TicketsEmptyList } from './TicketsEmptyList';

/** Tickets as picture rows. It tells how a refresh went, whoever asked for it. */
export function TicketCardList({ tickets, onEditTicket }: TicketListProps) {
  const dispatch = useAppDispatch();
  // Kept apart from the request's status, so that the spinner appears only for a pull on this list
  // and not for a refresh started elsewhere.
  const [isPulled, setPulled] = useState(false);

  const refresh = () => {
    setPulled(true);
    dispatch(getAllTickets());
  };
  // Runs on success and on failure alike; otherwise the spinner would keep turning after a failed
  // pull.
  const tell = (text: string) => {
    setPulled(false);
    toast.show(text);
  };
  // Must stay above the early return below: hooks have to run on every render, and an empty list
  // reports its refreshes too.
  useRequestOutcome(selectTicketsRequest, {
    onSuccess: () => tell(texts.ticketsReloadSuccess),
    onFailure: () => tell(texts.ticketsReloadFailure),
  });

  if (tickets.length === 0) return <TicketsEmptyList />;
  return (
    <View style={stylize('cardList')}>
      <FlatList
        data={tickets}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: ticket, index }) => (
          <TicketCardRow ticket={ticket} index={index} totalCount={tickets.length} onPress={onEditTicket} />
        )}
        // A tilted row is still seen when its own frame has left the list.
        removeClippedSubviews={false}
        refreshControl={
          <RefreshControl
            refreshing={isPulled}
            onRefresh={refresh}
            {...refreshColors('COLOR_LIST_REFRESH_TINT')}
          />
        }
      />
    </View>
  );
}
