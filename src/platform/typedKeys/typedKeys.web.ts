/*
 * Passes on the keys pressed anywhere in the window.
 */
import type { TypedKeys } from './contract';

export const typedKeys: TypedKeys = {
  onKey(listener) {
    // Each subscription has its own `hear`, so ending one leaves the others.
    const hear = ({ key, ctrlKey, metaKey, altKey }: KeyboardEvent) => {
      // These are the browser's shortcuts.
      if (!ctrlKey && !metaKey && !altKey) listener(key);
    };
    window.addEventListener('keydown', hear);
    return () => window.removeEventListener('keydown', hear);
  },
};
