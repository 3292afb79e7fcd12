import { useMemo } from 'react';
import { Animated } from 'react-native';
import { movesAtOnce, nativeDriver } from '@/ui/animationDriver';
import { launchTimes } from './launchTimes';

export const MovingImage = Animated.Image;

/** The launch picture with the logo: it rises into its place, and rises on when the first page opens. */
export function useLaunchAnimation() {
  return useMemo(() => {
    const logo = new Animated.Value(-1);
    const background = new Animated.Value(1);
    const move = (value: Animated.Value, toValue: number, delay = 0) =>
      Animated.timing(value, { toValue, delay, duration: launchTimes.move, ...nativeDriver });

    return {
      logoStyle: {
        opacity: logo.interpolate({ inputRange: [-1, 0, 1], outputRange: [0, 1, 0] }),
        transform: [{ translateY: logo.interpolate({ inputRange: [-1, 1], outputRange: [50, -50] }) }],
      },
      backgroundStyle: { opacity: background },
      open: () => move(logo, 0, launchTimes.pause).start(),
      close() {
        // Gone at once, it would leave an empty page until the first one opens.
        if (!movesAtOnce()) Animated.sequence([move(logo, 1), move(background, 0)]).start();
      },
    };
  }, []);
}
