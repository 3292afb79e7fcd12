import { reportError } from '@/platform/reportError';
import type { AppAction } from '@/core/state/slice';

/** An error further down the chain, in a reducer or a screen, must not change what becomes of a request. */
export function passOn(send: (action: AppAction) => unknown, action: AppAction) {
  try {
    send(action);
  } catch (error) {
    reportError(action.type, error);
  }
}
