import { useEffect, useState, type ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { spring } from './animationDriver';

type DropInProps = {
  /** The content shows more and more from the start, and not only on the last stretch. */
  fadesAllTheWay?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Its content drops into place from above the window, a moment after it is mounted. */
export function DropIn({ fadesAllTheWay = false, style, children }: DropInProps) {
  const [{ offset, opacity }] = useState(() => offScreen(fadesAllTheWay));

  useEffect(() => {
    const drop = Animated.sequence([Animated.delay(400), spring(offset, { toValue: 0 })]);
    drop.start();
    return () => drop.stop();
  }, [offset]);

  return (
    <Animated.View style={[style, { opacity, transform: [{ translateY: offset }] }]}>
      {children}
    </Animated.View>
  );
}

/** One window height up, and invisible. */
function offScreen(fadesAllTheWay: boolean) {
  const { height } = windowSize.get();
  const offset = new Animated.Value(-height);
  const opacity = offset.interpolate(
    fadesAllTheWay
      ? { inputRange: [-height, -0.7 * height, 0], outputRange: [0, 0.5, 1] }
      : { inputRange: [-height, -height / 2 + 70, 0], outputRange: [0, 0, 1] },
  );
  return { offset, opacity };
}
