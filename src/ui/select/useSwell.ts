import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '../animationDriver';

/** The scale of a mark that swells for a moment when it becomes the selected one. */
export function useSwell(isSelected: boolean) {
  const [progress] = useState(() => new Animated.Value(0));
  const wasSelected = useRef(isSelected);

  useEffect(() => {
    if (isSelected && !wasSelected.current) {
      progress.setValue(0);
      Animated.spring(progress, { toValue: 1, friction: 5, ...nativeDriver }).start();
    }
    wasSelected.current = isSelected;
  }, [isSelected, progress]);

  return progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1.5, 1] });
}
