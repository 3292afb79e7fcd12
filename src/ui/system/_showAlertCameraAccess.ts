import { texts } from '@/core/texts/texts';
import { showAlert } from '@/platform/alert/alert';
import { links } from '@/platform/links/links';

/** Tells a guest who has refused the camera where to allow it. */
export const _showAlertCameraAccess = () =>
  showAlert(texts.enableCameraTitle, texts.enableCameraText, [
    { text: texts.openSettings, onPress: () => void links.openAppSettings() },
    { text: texts.cancel, style: 'cancel' },
  ]);
