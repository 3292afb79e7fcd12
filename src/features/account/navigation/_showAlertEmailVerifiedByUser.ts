import { texts } from '@/core/texts/texts';
import { showAlert } from '@/platform/alert/alert';

/** Tells that something needs a verified e-mail address. */
export function _showAlertEmailVerifiedByUser(onClose?: () => void) {
  showAlert(texts.falseEmailVerifiedByUserTitle, texts.falseEmailVerifiedByUserText, [
    { text: texts.ok, onPress: onClose },
  ]);
}
