import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { themeOf } from '@/theme/theme';
import { QrCode } from '../QrCode';

type CardQrCodeProps = {
  /** The theme section of the page: it may have sizes of its own. */
  section: string;
  value: string | null | undefined;
  style?: StyleProp<ViewStyle>;
};

/** The code on a card, in its white box. */
export function CardQrCode({ section, value, style }: CardQrCodeProps) {
  const theme = themeOf(section);
  const QR_SIZE = windowSize.get().width / (theme<number>('QR_SIZE_DELIMETER') || 2);
  const side = QR_SIZE + (theme<number>('QR_VIEW_PADDING') || 20);
  const box = { width: side, height: side, marginTop: theme<number>('QR_VIEW_OFFSET_TOP') ?? 0 };
  return (
    <View style={[styles.qrView, box, style]}>
      <QrCode value={value} size={QR_SIZE} />
    </View>
  );
}

const styles = StyleSheet.create({
  qrView: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
    overflow: 'hidden',
  },
});
