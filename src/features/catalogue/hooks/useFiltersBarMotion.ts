import { useState } from 'react';
import { Animated, Platform, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;
/** A list takes one listener for its scroll events: the list's other one is called from here. */
type ScrollListener = (event: ScrollEvent) => void;

/** Moves a bar of this height out of view as its list scrolls down, at half the speed, and back as it scrolls up. */
export const barMotion = (height: number, listener: ScrollListener) =>
  Platform.OS === 'android' ? drivenMotion(height, listener) : scriptedMotion(height, listener);

/** The phone moves the bar without asking the script. */
function drivenMotion(height: number, listener: ScrollListener) {
  const offset = new Animated.Value(0);
  /** Taken from the offset to bring the bar back without scrolling. */
  const lead = new Animated.Value(0);
  const followed = Animated.diffClamp(Animated.add(offset, lead), 0, 2 * height);
  let shown = 0;
  return {
    translateY: Animated.multiply(followed, -0.5),
    onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
      useNativeDriver: true,
      listener,
    }),
    show: () => lead.setValue((shown -= 2 * height)),
  };
}

/** Sets only real changes: browsers draw the bar anew for each value, and most of the time it is out of view. */
function scriptedMotion(height: number, listener: ScrollListener) {
  const translateY = new Animated.Value(0);
  let offset = 0;
  let followed = 0;
  const follow = (way: number) => {
    const next = Math.min(Math.max(followed + way, 0), 2 * height);
    if (next !== followed) translateY.setValue(-next / 2);
    followed = next;
  };
  return {
    translateY,
    onScroll(event: ScrollEvent) {
      const { y } = event.nativeEvent.contentOffset;
      if (!isBouncing(event.nativeEvent)) {
        follow(y - offset);
        offset = y;
      }
      listener(event);
    },
    show: () => follow(-followed),
  };
}

/** On iOS a list can be pulled past both of its ends. */
const isBouncing = ({ contentOffset: { y }, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  y < 0 || (y > 0 && y + layoutMeasurement.height > contentSize.height);

export function useFiltersBarMotion(height: number, listener: ScrollListener) {
  const [motion] = useState(() => barMotion(height, listener));
  return motion;
}
