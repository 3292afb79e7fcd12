/*
 * Shows the level pickers, or the empty view when the store has no seat map, with the scan and
 * submit buttons below. Pickers and scanner meet in the store: the scanner page dispatches its
 * choices there and passes nothing back to this page. What submitting does is decided in
 * `useSeatSubmit`, which gets the whole `page`.
 */
import { ScrollView, View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { Text } from '@/ui/Text';
import { SeatLevelPickerList } from '../components/SeatLevelPickerList';
import { SeatMapEmptyView } from '../components/SeatMapEmptyView';
import { SeatPageButtons } from '../components/SeatPageButtons';
import { stylize } from '../components/seatsPageStyles';
import { useSeatChoice } from '../hooks/useSeatChoice';
import { useSeatSubmit } from '../hooks/useSeatSubmit';
import { openSeatScanner } from '../navigation/openSeatScanner';
import { selectHasSeatMap } from '../state/seatSelectors';

/**
 * Merges with the same entry in `routeParams.ts`. TypeScript demands identical types for a
 * property declared twice, so change both together.
 */
declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    SeatSelectPage: {
      /** Goes on once the seat is chosen, instead of going back. */
      onSubmit?: () => void;
    };
  }
}

export function SeatSelectPage(page: ScreenProps<'SeatSelectPage'>) {
  const dispatch = useAppDispatch();
  const hasMap = useAppSelector(selectHasSeatMap);
  const submit = useSeatSubmit(page);
  useSeatChoice(page.navigator, hasMap);

  return (
    <View style={stylize('pageContainer')}>
      <ScrollView contentContainerStyle={stylize('pageContent')}>
        <View style={stylize('pageTitleContainer')}>
          <Text role="heading" style={stylize('seatSelectTitle')}>
            {texts.seatSelectTitle}
          </Text>
          <Text style={stylize('pageDescription')}>{texts.seatSelectText}</Text>
        </View>
        {hasMap ? <SeatLevelPickerList /> : <SeatMapEmptyView />}
      </ScrollView>
      <SeatPageButtons onScan={() => void openSeatScanner(page, dispatch)} onSubmit={submit} />
    </View>
  );
}
