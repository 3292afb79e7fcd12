import { Alert } from 'react-native';
import { alertQueue } from './alertQueue';

/** The phone's own dialog: it lies above every window by itself. */
export const showAlert = alertQueue(alert => {
  if (!alert) return;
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
});
