import type { Toast, ToastOptions } from './contract';

/** The toasts shown so far, the latest last. */
export const shownToasts: { text: string; options?: ToastOptions }[] = [];

export const toast: Toast = {
  show: (text, options) => void shownToasts.push({ text, options }),
};
