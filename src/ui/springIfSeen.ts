import { Animated } from 'react-native';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { spring, type Spring } from './animationDriver';

/**
 * For what moves when the store changes, which all open pages hear of: only the page in front is drawn frame by frame.
 * On the others the value is at its end at once.
 */
export function springIfSeen(
  page: Pick<ScreenProps, 'navigator' | 'route'>,
  value: Animated.Value,
  config: Spring,
) {
  // Heights are beyond the native driver, and one view takes only one driver.
  const useNativeDriver = false;
  return isOnTop(page)
    ? spring(value, { ...config, useNativeDriver })
    : Animated.timing(value, { toValue: config.toValue, duration: 0, useNativeDriver });
}
