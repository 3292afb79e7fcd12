/*
 * Raises the screen to full brightness and gives the old level back, each call as two steps in the
 * shared queue. `before` carries the level from a raise to its reset, which is sound because the
 * steps never overlap.
 */
import { getBrightnessAsync, restoreSystemBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { Platform } from 'react-native';
import type { Brightness } from './contract';
import { inTurn } from './inTurn';

const TAG = 'brightness';

/** On iOS an app changes the phone's own setting; on Android only that of its window. */
let before: number | undefined;

async function brighten() {
  // `??=` keeps the first reading: a second raise would read the 1 set here.
  if (Platform.OS === 'ios') before ??= await getBrightnessAsync();
  await setBrightnessAsync(1);
}

function giveBack() {
  const level = before;
  // Emptied so that the next raise reads the level afresh.
  before = undefined;
  return level === undefined ? restoreSystemBrightnessAsync() : setBrightnessAsync(level);
}

export const brightness: Brightness = {
  raise: () => inTurn(brighten, () => activateKeepAwakeAsync(TAG)),
  reset: () => inTurn(giveBack, () => deactivateKeepAwake(TAG)),
};
