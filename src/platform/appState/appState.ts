import { AppState as Native } from 'react-native';
import type { AppState, AppStateName } from './contract';

// iOS and Android have a few rarer names, all for an app that isn't in front.
const toName = (state: string): AppStateName =>
  state === 'active' || state === 'inactive' ? state : 'background';

export const appState: AppState = {
  get: () => toName(Native.currentState ?? 'active'),
  onChange(listener) {
    const subscription = Native.addEventListener('change', state => listener(toName(state)));
    return () => subscription?.remove();
  },
};
