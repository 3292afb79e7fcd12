/*
 * An app state that tests set by hand; it starts as active.
 */
import type { AppState, AppStateName } from './contract';

const listeners = new Set<(state: AppStateName) => void>();
let current: AppStateName = 'active';

export const appState: AppState = {
  get: () => current,
  onChange(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

export const fakeAppState = {
  set(state: AppStateName) {
    // Stored first, so a listener that calls get() finds the new state.
    current = state;
    listeners.forEach(listener => listener(state));
  },
};
