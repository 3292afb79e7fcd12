/*
 * Draws a tab for each entry of `TICKETS_TYPES` and marks the one whose page equals
 * `selectedPage`. It keeps no state: a press only reports the page number, and the mark moves once
 * the parent passes a new `selectedPage`.
 */
import { View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { TICKETS_TYPES } from '../../rules/ticketsTypes';
import { stylize } from '../ticketStyles';

type TicketTabsProps = { selectedPage: number; setPage: (page: number) => void };

export const TicketTabs = ({ selectedPage, setPage }: TicketTabsProps) => (
  <View role="tablist" style={stylize('tabs')}>
    {Object.values(TICKETS_TYPES).map(({ id, page, title }) => (
      <Touchable
        key={id}
        role="tab"
        aria-selected={page === selectedPage}
        style={[stylize('tab'), page === selectedPage && stylize('selectedTabWrapper')]}
        onPress={() => setPage(page)}
      >
        <Text style={stylize('tabText')}>{texts[title]}</Text>
      </Touchable>
    ))}
  </View>
);
