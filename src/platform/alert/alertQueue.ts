import { Platform } from 'react-native';
import { appFacts } from '../appFacts';
import { noteNewFront } from '../secondTap/secondTap';
import type { AlertButton, ShowAlert } from './contract';

export interface ShownAlert {
  id: number;
  title: string;
  message?: string;
  buttons: readonly AlertButton[];
  cancelable: boolean;
  /** Ends the alert with the button pressed; without one when it was closed in another way. */
  answer(button?: AlertButton): void;
}

/** What closing an alert without a press answers: its cancel button, or the only one there is. */
const wayOut = (buttons: readonly AlertButton[]) =>
  buttons.length === 1 ? buttons[0] : buttons.find(button => button.style === 'cancel');

let lastId = 0;

/** Shows one alert at a time by `present`; the others wait for their turn. */
export function alertQueue(present: (alert: ShownAlert | null) => void): ShowAlert {
  const waiting: ShownAlert[] = [];

  return (title, message, buttons, { cancelable = true } = {}) => {
    const alert: ShownAlert = {
      id: ++lastId,
      title,
      message,
      buttons: buttons?.length ? buttons : [{ text: appFacts.text('okText') }],
      cancelable,
      answer(button = wayOut(alert.buttons)) {
        // A second press while the alert goes away counts no more.
        if (waiting[0] !== alert) return;
        waiting.shift();
        // iOS tells the answer once its alert has gone, and lets no tap through before.
        if (Platform.OS !== 'ios') noteNewFront();
        present(waiting[0] ?? null);
        button?.onPress?.();
      },
    };
    waiting.push(alert);
    if (waiting.length === 1) present(alert);
  };
}
