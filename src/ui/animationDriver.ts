import { AccessibilityInfo, Platform } from 'react-native';

/**
 * The end of each animation's settings. Phones run transforms and opacities beside the script; browsers have no such
 * driver.
 */
export const nativeDriver = { useNativeDriver: Platform.OS !== 'web' };

/** For guests whose system asks for less motion, everything is where it goes at once. */
const atOnce = { delay: 0, duration: 0, restDisplacementThreshold: 1e6, restSpeedThreshold: 1e6 };

function heed(isWanted: boolean) {
  if (isWanted) Object.assign(nativeDriver, atOnce);
  else for (const setting in atOnce) Reflect.deleteProperty(nativeDriver, setting);
}

/** Before the first page is drawn: its animations would begin while the system is still being asked. */
export function heedMotionSetting() {
  AccessibilityInfo.isReduceMotionEnabled().then(heed, () => {});
  AccessibilityInfo.addEventListener('reduceMotionChanged', heed);
}
