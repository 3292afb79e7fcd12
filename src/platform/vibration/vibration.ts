/*
 * Vibrates through React Native, which gets its own copy of a pattern.
 */
import { Vibration } from 'react-native';
import type { Vibrate } from './contract';

export const vibrate: Vibrate = pattern => {
  Vibration.vibrate(typeof pattern === 'number' ? pattern : [...pattern]);
};
