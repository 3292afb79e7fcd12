import { View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { noop } from '@/core/helpers/noop';
import { texts } from '@/core/texts/texts';

type QrCodeProps = {
  /** Without one, or with one that no code can hold, the square stays empty. */
  value: string | null | undefined;
  /** Of the whole square, with its margin. */
  size: number;
};

/** Scanners want a margin of four cells, and the coarsest code is 21 cells wide. */
const QUIET_ZONE = 4 / 21;

/** A code for a scanner: dark on white in every brand, since not all scanners read anything else. */
export function QrCode({ value, size }: QrCodeProps) {
  const square = { width: size, height: size };
  if (!value) return <View style={square} />;
  return (
    <View accessible role="img" aria-label={texts.qrCode} style={square}>
      <QRCode value={value} size={size} quietZone={size * QUIET_ZONE} onError={noop} />
    </View>
  );
}
