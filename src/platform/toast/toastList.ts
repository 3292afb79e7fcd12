import { watched } from '../watched';
import type { ToastOptions } from './contract';

export interface ShownToast {
  id: number;
  text: string;
  position: NonNullable<ToastOptions['position']>;
  milliseconds: number;
}

/** As long as Android shows its own. */
const durations = { SHORT: 2000, LONG: 3500 };

let lastId = 0;

/** The toasts on the screen, for systems that have none of their own. */
export const toastList = watched<readonly ShownToast[]>([]);

export function addToast(text: string, { length = 'SHORT', position = 'BOTTOM' }: ToastOptions = {}) {
  const toast = { id: ++lastId, text, position, milliseconds: durations[length] };
  // The same words again stay up longer instead of standing there twice.
  toastList.set([...toastList.get().filter(shown => shown.text !== text), toast]);
  setTimeout(() => removeToast(toast), toast.milliseconds);
}

export const removeToast = (toast: ShownToast) =>
  toastList.set(toastList.get().filter(shown => shown !== toast));
