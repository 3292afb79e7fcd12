import type { Size, WindowSize } from './contract';

let size: Size | undefined;

function measure(): Size {
  const { clientWidth, clientHeight } = document.getElementById('root')!;
  return { width: clientWidth, height: clientHeight };
}

/** The size of the app: on a phone held sideways it is higher than the window, and less wide (`public/index.html`). */
export const windowSize: WindowSize = {
  get: () => (size ??= measure()),
  onChange(listener) {
    const onResize = () => listener(windowSize.get());
    window.addEventListener('resize', onResize);
    return () => window.removeEventListener('resize', onResize);
  },
};

// Before all listeners.
window.addEventListener('resize', () => (size = undefined));
