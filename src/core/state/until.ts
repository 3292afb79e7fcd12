import type { AppStore } from './hooks';
import type { RootState } from './RootState';

/** Waits until the store has got so far, and no longer than `ms`. */
export function until(
  { getState, subscribe }: AppStore,
  reached: (state: RootState) => unknown,
  ms?: number,
) {
  return new Promise<void>(resolve => {
    const end = () => {
      clearTimeout(timer);
      unsubscribe();
      resolve();
    };
    const look = () => {
      if (reached(getState())) end();
    };
    const timer = ms === undefined ? undefined : setTimeout(end, ms);
    const unsubscribe = subscribe(look);
    look();
  });
}
