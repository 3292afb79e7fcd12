import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { spring } from '../animationDriver';

/** The scale of a mark that swells for a moment when it becomes the selected one. */
export function useSwell(isSelected: boolean) {
  const [progress] = useState(() => new Animated.Value(0));
  const wasSelected = useRef(isSelected);

  useEffect(() => {
    if (isSelected && !wasSelected.current) {
      progress.setValue(0);
      spring(progress, { toValue: 1, friction: 5 }).start();
    }
    wasSelected.current = isSelected;
  }, [isSelected, progress]);

  return progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1.5, 1] });
}
