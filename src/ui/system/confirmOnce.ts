import { texts } from '@/core/texts/texts';
import { showAlert } from '@/platform/alert/alert';

let isAsking = false;

/**
 * Asks before something that costs the guest. Alerts wait for each other, so two quick taps would ask, and pay,
 * twice: while one question is up, another is dropped. Things may change meanwhile: `onYes` looks at the store anew.
 */
export function confirmOnce(
  title: string,
  text: string | undefined,
  onYes: () => void,
  yes = texts.signOutBtnOk,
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
      { text: texts.cancel, style: 'cancel', onPress: answer() },
      { text: yes, onPress: answer(onYes) },
    ],
    // The second half of a double tap lands beside the alert, and would close it.
    { cancelable: false },
  );
}
