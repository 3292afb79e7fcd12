import { useSyncExternalStore } from 'react';
import { View } from 'react-native';
import type { OpeningHoursRecord } from '@/api/records';
import { texts } from '@/core/texts/texts';
import { Text } from '@/ui/Text';
import { doesItWorkByOpeningHours } from '../../rules/doesItWorkByOpeningHours';
import { stylize, stylizeConst } from './openCloseIndicatorStyles';

/** On the cards of the lists, and on a venue's own page. */
const PAGE_TYPES = { venueListItem: 'venueListItem', venueSingleView: 'venueSingleView' } as const;

const timeUpdateInterval = 60_000;

function everyMinute(look: () => void) {
  const timer = setInterval(look, timeUpdateInterval);
  return () => clearInterval(timer);
}

type OpenCloseIndicatorProps = {
  pageType: keyof typeof PAGE_TYPES;
  openingHours?: OpeningHoursRecord | null;
};

/** Says whether a place is open, to the minute. */
export function OpenCloseIndicator({ pageType, openingHours }: OpenCloseIndicatorProps) {
  const isOpened = useSyncExternalStore(everyMinute, () => doesItWorkByOpeningHours(openingHours));
  const state = `${isOpened ? 'OPEN' : 'CLOSE'}_INDICATOR_${pageType === 'venueListItem' ? 'VENUE' : 'SINGLE'}`;
  const badge = {
    backgroundColor: stylizeConst<string>(`COLOR_BG_${state}`),
    borderColor: stylizeConst<string>(`COLOR_BORDER_${state}`),
  };
  return (
    <View style={[stylize(pageType), badge]}>
      <Text style={[stylize(`${pageType}Text`), { color: stylizeConst<string>(`COLOR_TEXT_${state}`) }]}>
        {(isOpened ? texts.venueOpened : texts.venueClosed).toUpperCase()}
      </Text>
    </View>
  );
}

OpenCloseIndicator.PAGE_TYPES = PAGE_TYPES;
