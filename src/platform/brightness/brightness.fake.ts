import type { Brightness } from './contract';

/** The calls so far, the latest last. */
export const brightnessCalls: (keyof Brightness)[] = [];

export const brightness: Brightness = {
  raise: () => void brightnessCalls.push('raise'),
  reset: () => void brightnessCalls.push('reset'),
};
