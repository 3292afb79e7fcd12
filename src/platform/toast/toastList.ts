import { watched } from '../watched';
import type { ToastOptions } from './contract';

interface ShownToast {
  id: number;
  text: string;
  position: NonNullable<ToastOptions['position']>;
}

/** As long as Android shows its own. */
const milliseconds = { SHORT: 2000, LONG: 3500 };

let lastId = 0;

/** The toasts on the screen, for systems that have none of their own. */
export const toastList = watched<readonly ShownToast[]>([]);

export function addToast(text: string, { length = 'SHORT', position = 'BOTTOM' }: ToastOptions = {}) {
  const toast = { id: ++lastId, text, position };
  // The same words again stay up longer instead of standing there twice.
  toastList.set([...toastList.get().filter(shown => shown.text !== text), toast]);
  setTimeout(() => toastList.set(toastList.get().filter(shown => shown !== toast)), milliseconds[length]);
}
