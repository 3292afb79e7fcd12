import { Animated } from 'react-native';
import { nativeDriver } from '../animationDriver';

const scaleOf = (value: Animated.Value) =>
  value.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1.1, 1.1] });

export const getTermsTextAnimation = (value: Animated.Value) => ({ transform: [{ scale: scaleOf(value) }] });
export const getCheckboxAnimation = (value: Animated.Value) => ({ transform: [{ scaleY: scaleOf(value) }] });

/** Points the guest to the box that still has to be ticked: it grows and shrinks back. */
export function animateTermsCheckbox(value: Animated.Value, onEnd?: () => void) {
  // The pulse says something: guests who want less motion see it as well.
  const to = (toValue: number) => Animated.timing(value, { toValue, ...nativeDriver, duration: 200 });
  Animated.sequence([to(1), to(0)]).start(() => onEnd?.());
}
