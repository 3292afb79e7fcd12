/*
 * Copies with the browser's clipboard API and falls back on a hidden-away text field when that is
 * missing or refuses.
 */
import type { Clipboard } from './contract';

/** The old way; the only one on plain http addresses. */
function copyFromField(text: string) {
  const field = document.createElement('textarea');
  field.value = text;
  field.style.position = 'fixed';
  document.body.append(field);
  field.select();
  const copied = document.execCommand('copy');
  // Removed before the check, so that a refusal leaves no field behind in the page.
  field.remove();
  if (!copied) throw new Error('The browser refused to copy');
}

export const clipboard: Clipboard = {
  async copy(text) {
    try {
      await navigator.clipboard.writeText(text);
    } catch {
      copyFromField(text);
    }
  },
};
