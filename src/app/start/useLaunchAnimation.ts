import { useEffect, useMemo } from 'react';
import { Animated } from 'react-native';
import { splashScreen } from '@/platform/splashScreen/splashScreen';
import { nativeDriver } from '@/ui/animationDriver';
import { launchTimes } from './launchTimes';

export const MovingImage = Animated.Image;

/** The launch picture with the logo: it rises into its place, and rises on when the first page opens. */
export function useLaunchAnimation() {
  const animation = useMemo(() => {
    const logo = new Animated.Value(-1);
    const background = new Animated.Value(1);
    const move = (value: Animated.Value, toValue: number, delay = 0) =>
      Animated.timing(value, { toValue, delay, duration: launchTimes.move, ...nativeDriver });
    let splashTimer: ReturnType<typeof setTimeout>;

    return {
      logoStyle: {
        opacity: logo.interpolate({ inputRange: [-1, 0, 1], outputRange: [0, 1, 0] }),
        transform: [{ translateY: logo.interpolate({ inputRange: [-1, 1], outputRange: [50, -50] }) }],
      },
      backgroundStyle: { opacity: background },
      /** Ends 1400 ms after its begin. */
      open(then: () => void) {
        splashTimer = setTimeout(splashScreen.hide, launchTimes.pause);
        Animated.sequence([move(logo, 0, launchTimes.pause), Animated.delay(launchTimes.pause)]).start(
          ({ finished }) => finished && then(),
        );
      },
      close: () =>
        new Promise<void>(resolve =>
          Animated.sequence([move(logo, 1), move(background, 0)]).start(() => resolve()),
        ),
      stop() {
        clearTimeout(splashTimer);
        logo.stopAnimation();
      },
    };
  }, []);
  useEffect(() => animation.stop, [animation]);
  return animation;
}
