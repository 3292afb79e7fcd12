import type { Vibrate } from './contract';

/** A browser's pattern begins with a buzz, ours with a wait. */
function toBrowserPattern([wait = 0, ...rest]: readonly number[]) {
  return wait === 0 ? rest : [0, wait, ...rest];
}

export const vibrate: Vibrate = pattern => {
  navigator.vibrate?.(typeof pattern === 'number' ? pattern : toBrowserPattern(pattern));
};
