import { useState } from 'react';
import { Animated, Platform, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { nativeDriver } from '@/ui/animationDriver';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * Moves a bar of this height out of view as its list scrolls down, at half the speed, and back as it scrolls up.
 * A list takes one listener for its scroll events, so that the list's other one is called from here.
 */
export function barMotion(height: number, listener?: (event: ScrollEvent) => void) {
  const offset = new Animated.Value(0);
  /** Taken from the offset to bring the bar back without scrolling. */
  const lead = new Animated.Value(0);
  const followed = Animated.diffClamp(Animated.add(offset, lead), 0, 2 * height);
  let shown = 0;

  return {
    translateY: Animated.multiply(followed, -0.5),
    onScroll:
      Platform.OS === 'ios'
        ? (event: ScrollEvent) => {
            if (!isBouncing(event.nativeEvent)) offset.setValue(event.nativeEvent.contentOffset.y);
            listener?.(event);
          }
        : Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], { ...nativeDriver, listener }),
    show: () => lead.setValue((shown -= 2 * height)),
  };
}

/** On iOS a list can be pulled past both of its ends. */
const isBouncing = ({ contentOffset: { y }, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  y < 0 || (y > 0 && y + layoutMeasurement.height > contentSize.height);

export function useFiltersBarMotion(...options: Parameters<typeof barMotion>) {
  const [motion] = useState(() => barMotion(...options));
  return motion;
}
