import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';

/**
 * A value that `move` takes from 0 to 1 once it is `due`. `onEnd` follows however the motion ends, unless the
 * component is gone by then: the sign-in goes on from some of them.
 */
export function useMotion(
  due: boolean,
  move: (value: Animated.Value) => Animated.CompositeAnimation,
  onEnd?: () => void,
) {
  const [value] = useState(() => new Animated.Value(0));
  const makeMotion = useEffectEvent(() => move(value));
  const end = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    if (!due) return;
    let wanted = true;
    const motion = makeMotion();
    motion.start(() => wanted && end());
    return () => {
      wanted = false;
      motion.stop();
    };
  }, [due]);
  return value;
}

/** The stretch that something goes while a motion runs. */
export const along = (value: Animated.Value, from: number, to: number) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
