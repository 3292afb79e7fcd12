/*
 * Puts toasts into the app's own list, leaving out empty texts.
 */
import type { Toast } from './contract';
import { addToast } from './toastList';

export const toast: Toast = {
  show(text, options) {
    if (text) addToast(text, options);
  },
};
