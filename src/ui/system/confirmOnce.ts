import { texts } from '@/core/texts/texts';
import { showAlert } from '@/platform/alert/alert';

type ConfirmOptions = {
  yes?: string;
  no?: string;
  /** Whether Back or a press beside the alert counts as no. The second half of a double tap lands there too. */
  cancelable?: boolean;
};

let isAsking = false;

/**
 * Asks before something that can't be taken back. Alerts wait for each other, so two quick taps would ask, and act,
 * twice: while one question is up, another is dropped. Things may change meanwhile: `onYes` looks at the store anew.
 */
export function confirmOnce(
  title: string,
  text: string | undefined,
  onYes: () => void,
  { yes = texts.ok, no = texts.cancel, cancelable = false }: ConfirmOptions = {},
) {
  if (isAsking) return;
  isAsking = true;
  const answer = (then?: () => void) => () => {
    isAsking = false;
    then?.();
  };
  showAlert(
    title,
    text,
    [
      { text: no, style: 'cancel', onPress: answer() },
      { text: yes, onPress: answer(onYes) },
    ],
    { cancelable },
  );
}
