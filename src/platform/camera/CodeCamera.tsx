/*
 * Draws expo-camera's view of the back camera and passes its events on in the app's terms: the
 * bare text of a code, and any failure to start as unavailable.
 */
import { CameraView, type BarcodeSettings } from 'expo-camera';
import type { CodeCameraProps } from './contract';

/** iOS looks only for the kinds that are named. */
const everyKind: BarcodeSettings = {
  // prettier-ignore
  barcodeTypes: [
    'qr', 'aztec', 'datamatrix', 'pdf417', 'codabar', 'code39', 'code93', 'code128',
    'ean8', 'ean13', 'itf14', 'upc_a', 'upc_e',
  ],
};

export function CodeCamera({ torch, style, onCode, onUnavailable }: CodeCameraProps) {
  return (
    <CameraView
      style={style}
      facing="back"
      mute
      enableTorch={torch}
      barcodeScannerSettings={everyKind}
      onBarcodeScanned={({ data }) => onCode(data)}
      onMountError={onUnavailable}
    />
  );
}
