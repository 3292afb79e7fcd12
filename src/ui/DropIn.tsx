import { useEffect, useState, type ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { nativeDriver } from './animationDriver';

/** Its content drops into place from above the window, a moment after it is mounted. */
export function DropIn({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const [{ offset, opacity }] = useState(offScreen);

  useEffect(() => {
    const drop = Animated.sequence([
      Animated.delay(400),
      Animated.spring(offset, { toValue: 0, ...nativeDriver }),
    ]);
    drop.start();
    return () => drop.stop();
  }, [offset]);

  return (
    <Animated.View style={[style, { opacity, transform: [{ translateY: offset }] }]}>
      {children}
    </Animated.View>
  );
}

/** One window height up, and invisible until the last stretch of the way. */
function offScreen() {
  const { height } = windowSize.get();
  const offset = new Animated.Value(-height);
  const opacity = offset.interpolate({
    inputRange: [-height, -height / 2, -height / 2 + 70, 0],
    outputRange: [0, 0, 0, 1],
  });
  return { offset, opacity };
}
