import { appState } from './appState';

/** At once, or as soon as the guest has the app in front. */
export function whenInFront(act: () => void) {
  if (appState.get() === 'active') return act();
  const stop = appState.onChange(state => {
    if (state !== 'active') return;
    stop();
    act();
  });
}
