import type { Keyboard } from './contract';

/** Address bars that come and go are lower than this, keyboards are higher. */
const lowestKeyboard = 150;

const isShown = () => {
  const viewport = window.visualViewport;
  return Boolean(viewport && window.innerHeight - viewport.height * viewport.scale > lowestKeyboard);
};

/** Browsers tell nothing about the soft keyboard, but it takes its height from the visible page. */
function onChange(listener: (shown: boolean) => void) {
  let shown = isShown();
  const look = () => {
    if (shown === isShown()) return;
    shown = !shown;
    listener(shown);
  };
  window.visualViewport?.addEventListener('resize', look);
  return () => window.visualViewport?.removeEventListener('resize', look);
}

export const keyboard: Keyboard = {
  onShown: listener => onChange(shown => shown && listener()),
  onHidden: listener => onChange(shown => !shown && listener()),
  dismiss() {
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
  },
};
