import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import type { StylizeConst } from '@/theme/styleModule';
import { QrCode } from '../QrCode';

type CardQrCodeProps = {
  /** Reads the page's section of the theme, which may have sizes of its own. */
  stylizeConst: StylizeConst;
  value: string | null | undefined;
  style?: StyleProp<ViewStyle>;
};

/** The code on a card, in its white box. */
export function CardQrCode({ stylizeConst, value, style }: CardQrCodeProps) {
  const QR_SIZE = windowSize.get().width / (stylizeConst<number>('QR_SIZE_DELIMETER') || 2);
  const side = QR_SIZE + (stylizeConst<number>('QR_VIEW_PADDING') || 20);
  const box = { width: side, height: side, marginTop: stylizeConst<number>('QR_VIEW_OFFSET_TOP') ?? 0 };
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
