/*
 * Places the scan button beside the submit button, which is marked inactive until the store
 * reports a chosen seat. What a press does is left to the caller.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { selectProductsLoading } from '@/features/dataSource/state/featureSelectors';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { selectSeatChosen, selectSeatSubmitted } from '../state/seatSelectors';
import { stylize, stylizeConst } from './seatsPageStyles';

export function SeatPageButtons({ onScan, onSubmit }: { onScan: () => void; onSubmit: () => void }) {
  const chosen = useAppSelector(selectSeatChosen);
  // Both conditions are needed: products may be loading before a seat is submitted, and a seat
  // submitted earlier remains so after its products have come. Only together do they show the
  // loading state.
  const saving = useAppSelector(state => selectSeatSubmitted(state) && selectProductsLoading(state));

  return (
    <View style={stylize('buttons')}>
      <SubmitButton
        buttonText={texts.scan}
        style={stylize('scanButton')}
        buttonTextStyle={stylize('scanButtonText')}
        iconColor={stylizeConst('COLOR_SEATS_SCAN_TEXT')}
        onPress={onScan}
      />
      <SubmitButton
        style={stylize('submitSeatmapButton')}
        buttonTextStyle={stylize('submitSeatmapButtonText')}
        notActive={!chosen}
        isLoading={saving}
        onPress={onSubmit}
      />
    </View>
  );
}
