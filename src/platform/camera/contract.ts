import type { StyleProp, ViewStyle } from 'react-native';

/** The back camera, looking for barcodes of any kind. It runs as long as it is drawn; ask for the permission first. */
export interface CodeCameraProps {
  torch: boolean;
  style?: StyleProp<ViewStyle>;
  /** Called again and again while a code is in sight. */
  onCode(text: string): void;
  /** There is no camera, or it doesn't start. */
  onUnavailable(): void;
}
