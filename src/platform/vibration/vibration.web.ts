import type { Vibrate } from './contract';

export const vibrate: Vibrate = pattern => {
  // A browser's pattern begins with a buzz, ours with a wait.
  navigator.vibrate?.(typeof pattern === 'number' ? pattern : pattern[0] === 0 ? pattern.slice(1) : [0, ...pattern]);
};
