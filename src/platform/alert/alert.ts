import { Alert } from 'react-native';
import { whenInFront } from '../appState/whenInFront';
import { alertQueue, type ShownAlert } from './alertQueue';

function show(alert: ShownAlert) {
  Alert.alert(
    alert.title,
    alert.message,
    alert.buttons.map(button => ({
      text: button.text,
      style: button.style,
      onPress: () => alert.answer(button),
    })),
    { cancelable: alert.cancelable, onDismiss: () => alert.answer() },
  );
}

/**
 * The phone's own dialog: it lies above every window by itself. Android drops one that has no window to lie on, as in an
 * app that a push has woken, and no other would ever get its turn.
 */
export const showAlert = alertQueue(alert => alert && whenInFront(() => show(alert)));
