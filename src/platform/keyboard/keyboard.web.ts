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
  onResized(listener) {
    const events = ['resize', 'scroll'];
    events.forEach(event => window.visualViewport?.addEventListener(event, listener));
    return () => events.forEach(event => window.visualViewport?.removeEventListener(event, listener));
  },
  coveredHeight() {
    const viewport = window.visualViewport;
    if (!viewport || !isShown()) return 0;
    // The browser may have pushed the page up by a part of it already.
    return Math.max(
      0,
      Math.round(window.innerHeight - viewport.height * viewport.scale - viewport.offsetTop),
    );
  },
  revealFocusedField() {
    if (isShown()) document.activeElement?.scrollIntoView({ block: 'nearest' });
  },
  dismiss() {
    const focused = document.activeElement;
    // A button keeps the focus: it may be that of an alert.
    if (focused instanceof HTMLElement && focused.matches('input, textarea')) focused.blur();
  },
};
