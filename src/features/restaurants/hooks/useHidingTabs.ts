import { useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent } from 'react-native';
import { nativeDriver } from '@/ui/animationDriver';

/** A move up by more than this is meant. */
const QUICK_MOVE = 10;

/** The tabs make room while the guest reads on, and are back after a quick move up or near the top. */
export function useHidingTabs() {
  const [offset] = useState(() => new Animated.Value(0));
  const [height, setHeight] = useState(0);
  const hidden = useRef(false);

  const slide = (hide: boolean) => {
    if (hidden.current === hide) return;
    hidden.current = hide;
    Animated.timing(offset, { toValue: hide ? -height : 0, duration: 150, ...nativeDriver }).start();
  };

  return {
    offset,
    height,
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      // In a browser, a page below another measures nothing.
      if (layout.width > 0) setHeight(layout.height);
    },
    onScrolled(to: number, by: number) {
      if (by < -QUICK_MOVE || to <= height) slide(false);
      else if (by > 0) slide(true);
    },
    showAtOnce() {
      hidden.current = false;
      offset.setValue(0);
    },
  };
}
