import { logError } from '@/platform/logError';

/** An error further down the chain, in a reducer or a screen, must not change what becomes of a request. */
export function passOn<Action extends { type: string }>(send: (action: Action) => unknown, action: Action) {
  try {
    send(action);
  } catch (error) {
    logError(action.type, error);
  }
}
