import { AccessibilityInfo, Platform } from 'react-native';

/**
 * The end of each animation's settings. Phones run transforms and opacities beside the script; browsers have no such
 * driver.
 */
export const nativeDriver = { useNativeDriver: Platform.OS !== 'web' };

/** For guests whose system asks for less motion, everything is where it goes at once. */
const atOnce = { delay: 0, duration: 0, restDisplacementThreshold: 1e6, restSpeedThreshold: 1e6 };

AccessibilityInfo.isReduceMotionEnabled().then(
  isWanted => isWanted && Object.assign(nativeDriver, atOnce),
  () => {},
);
