import { AccessibilityInfo, Animated, Platform } from 'react-native';

/**
 * The end of each animation's settings. Phones run transforms and opacities beside the script; browsers have no such
 * driver.
 */
export const nativeDriver = { useNativeDriver: Platform.OS !== 'web' };

/** For guests whose system asks for less motion, everything is where it goes at once. */
const atOnce = { delay: 0, duration: 0 };
export const movesAtOnce = () => 'duration' in nativeDriver;

export type Spring = Omit<Animated.SpringAnimationConfig, 'toValue' | 'useNativeDriver'> & {
  toValue: number;
  /** Only to say no: heights, for one, are beyond the driver. */
  useNativeDriver?: false;
};

/**
 * Takes the place of `Animated.spring`, which has no duration to take away. Nor would wide limits for its rest do: Android
 * leaves a spring that is at rest in its first frame where it begins.
 */
export function spring(value: Animated.Value, { useNativeDriver, ...config }: Spring) {
  const driver = { useNativeDriver: useNativeDriver ?? nativeDriver.useNativeDriver };
  return movesAtOnce()
    ? Animated.timing(value, { toValue: config.toValue, duration: 0, ...driver })
    : // eslint-disable-next-line no-restricted-properties
      Animated.spring(value, { ...config, ...driver });
}

function heed(isWanted: boolean) {
  if (isWanted) Object.assign(nativeDriver, atOnce);
  else for (const setting in atOnce) Reflect.deleteProperty(nativeDriver, setting);
}

/** Before the first page is drawn: its animations would begin while the system is still being asked. */
export function heedMotionSetting() {
  AccessibilityInfo.isReduceMotionEnabled().then(heed, () => {});
  AccessibilityInfo.addEventListener('reduceMotionChanged', heed);
}
