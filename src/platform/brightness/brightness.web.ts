/*
 * Keeps the screen awake and leaves the brightness alone, with the calls queued in their order.
 */
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import type { Brightness } from './contract';
import { inTurn } from './inTurn';

export const brightness: Brightness = {
  raise: () => inTurn(() => activateKeepAwakeAsync('brightness')),
  reset: () => inTurn(() => deactivateKeepAwake('brightness')),
};
