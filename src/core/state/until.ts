import type { AppStore } from './hooks';
import type { RootState } from './RootState';

/** Waits until the store has got so far. */
export function until({ getState, subscribe }: AppStore, reached: (state: RootState) => unknown) {
  return new Promise<void>(resolve => {
    const look = () => {
      if (!reached(getState())) return;
      unsubscribe();
      resolve();
    };
    const unsubscribe = subscribe(look);
    look();
  });
}
