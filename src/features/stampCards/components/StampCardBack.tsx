import { View } from 'react-native';
import type { StampCardRecord } from '@/api/records';
import { Text } from '@/ui/Text';
import { CardQrCode } from '@/ui/turntable/CardQrCode';
import { stylize, stylizeConst } from './stampCardStyles';

export function StampCardBack({ card: { backsideText, barcode } }: { card: StampCardRecord }) {
  return (
    <View style={stylize('back')}>
      <View style={stylize('backHalf')}>
        <Text
          numberOfLines={barcode ? stylizeConst('BACK_SIDE_TEXT_LINES') : undefined}
          style={stylize('backText')}
        >
          {backsideText}
        </Text>
      </View>
      {!!barcode && (
        <View style={stylize('backHalf')}>
          <CardQrCode stylizeConst={stylizeConst} value={barcode} />
        </View>
      )}
    </View>
  );
}
