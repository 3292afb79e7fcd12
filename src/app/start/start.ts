import { registerRootComponent } from 'expo';
import { AppRoot } from './AppRoot';

/** Starts the app, step by step. */
export function start() {
  registerRootComponent(AppRoot);
}
