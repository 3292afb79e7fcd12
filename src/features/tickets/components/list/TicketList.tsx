/*
 * Draws ticket records as compact rows, or hands over to `TicketsEmptyList` when there are none.
 * The records come in through props; the store is read only for the request's status, which turns
 * the refresh spinner. A pull dispatches `getAllTickets` and a press passes the whole record to
 * `onEditTicket`, so navigation stays with the parent.
 */
import { FlatList, View } from 'react-native';
import type { TicketRecord } from '@/api/records';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { isLoading } from '@/core/state/outcomes/requestStatus';
import { texts } from '@/core/texts/texts';
import { RefreshControl } from '@/platform/RefreshControl/RefreshControl';
import { styles } from '@/theme/styles';
import { Icon } from '@/ui/icons/Icon';
import { AnimatedListItem } from '@/ui/rows/AnimatedListItem';
import { getAllTickets } from '../../state/ticketActions';
import { selectTicketsRequest } from '../../state/ticketsSelectors';
import { refreshColors, stylize, ticketIcon } from '../ticketStyles';
import { TicketsEmptyList } from './TicketsEmptyList';

export type TicketListProps = { tickets: TicketRecord[]; onEditTicket: (ticket: TicketRecord) => void };

/**
 * Kept outside the component so that the list gets the same component type on each render; an
 * inline one would be remounted whenever the list redraws.
 */
const Separator = () => <View style={styles().separator} />;

/** The compact rows of one tab. */
export function TicketList({ tickets, onEditTicket }: TicketListProps) {
  const dispatch = useAppDispatch();
  const { status } = useAppSelector(selectTicketsRequest);
  // Both hooks stand above this return: React needs the same hooks on each render, also when an
  // empty list gets its first ticket.
  if (tickets.length === 0) return <TicketsEmptyList />;
  return (
    <FlatList
      data={tickets}
      keyExtractor={({ id }) => String(id)}
      ItemSeparatorComponent={Separator}
      renderItem={({ item: ticket }) => (
        <AnimatedListItem
          actionType="WIDE"
          style={stylize('listRow')}
          titleText={ticket.name || texts.defaultTicketName}
          contentText={ticket.seasonTicket ? texts.seasonTicketSwitch : texts.oneTimeTicket}
          faceIcon={<Icon {...ticketIcon('TICKET_LIST')} style={stylize('faceIcon')} />}
          actionIcon={
            <View style={stylize('actionIconBox')}>
              <Icon {...ticketIcon('TICKET_LIST_ACTION')} style={stylize('actionIcon')} />
            </View>
          }
          onPress={() => onEditTicket(ticket)}
        />
      )}
      refreshControl={
        <RefreshControl
          refreshing={isLoading(status)}
          onRefresh={() => dispatch(getAllTickets())}
          {...refreshColors('COLOR_LIST_REFRESH_TINT_TABBED_LIST')}
        />
      }
    />
  );
}
