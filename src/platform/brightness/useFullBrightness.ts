import { useEffect, useSyncExternalStore } from 'react';
import { appState } from '../appState/appState';
import { brightness } from './brightness';

/** One page may begin to ask before another has stopped. */
let askers = 0;

/**
 * Keeps the screen bright and awake while that is wanted and the app is in front. A page stays mounted under
 * others, so it asks with `useFullBrightness(useHasFocus())`.
 */
export function useFullBrightness(wanted: boolean) {
  const active = useSyncExternalStore(appState.onChange, appState.get) === 'active';
  const raised = wanted && active;

  useEffect(() => {
    if (!raised) return;
    if (++askers === 1) brightness.raise();
    return () => {
      if (--askers === 0) brightness.reset();
    };
  }, [raised]);
}
