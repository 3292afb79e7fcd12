/*
 * Focuses the given place, then falls back to the `main` that is not hidden if the body still has
 * the focus.
 */
import type { ReturnFocus } from './contract';

export const returnFocus: ReturnFocus = place => {
  place?.focus({ preventScroll: true });
  if (document.activeElement !== document.body) return;
  document.querySelector<HTMLElement>('main:not([aria-hidden=true])')?.focus({ preventScroll: true });
};
