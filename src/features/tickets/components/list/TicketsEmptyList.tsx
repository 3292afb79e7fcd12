/*
 * Fills the page with a centred icon and text in place of an empty list. On iOS the content stands
 * in a plain `View`, elsewhere in `DropIn`, with the same style and children.
 */
import { Platform, View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { DropIn } from '@/ui/DropIn';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { stylize, ticketIcon } from '../ticketStyles';

export function TicketsEmptyList() {
  const Entrance = Platform.OS === 'ios' ? View : DropIn;
  return (
    <View style={stylize('pageContainer')}>
      <Entrance style={stylize('emptyContent')}>
        <View style={stylize('emptyIcon')}>
          <Icon {...ticketIcon('EMPTY_LIST')} />
        </View>
        <Text style={stylize('emptyText')}>{texts.emptyTicketsList}</Text>
      </Entrance>
    </View>
  );
}
