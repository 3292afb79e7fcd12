export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertOptions {
  /** Whether a press outside, Escape or the back key closes the alert. Default: true. */
  cancelable?: boolean;
}

/**
 * Shows a dialog above everything else. Without buttons it has one, "OK". Alerts wait for each other.
 * Closing a cancelable alert presses its cancel button, or its only button; an alert with two buttons and
 * none of them `cancel` closes without an answer.
 */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: readonly AlertButton[],
  options?: AlertOptions,
) => void;
