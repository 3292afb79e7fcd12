import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { keyboard } from '@/platform/keyboard/keyboard';
import { nativeDriver } from '@/ui/animationDriver';
import { stylizeConst } from '../components/cardEntryStyles';

/** The style by which the card and its fields make room for the keyboard. */
export function useKeyboardShrink() {
  const [shrunk] = useState(() => new Animated.Value(0));
  useEffect(
    () =>
      keyboard.onResized(() => {
        const toValue = keyboard.coveredHeight(0) > 0 ? 1 : 0;
        Animated.timing(shrunk, {
          toValue,
          duration: 400,
          easing: Easing.elastic(1),
          ...nativeDriver,
        }).start();
      }),
    [shrunk],
  );

  const ios = Platform.OS === 'ios';
  const between = (rest: number, key: string) =>
    shrunk.interpolate({ inputRange: [0, 1], outputRange: [rest, stylizeConst<number>(key) ?? rest] });
  return {
    transform: [
      { scale: between(1, ios ? 'SCALE_VALUE_CARD_IMAGE_IOS' : 'SCALE_VALUE_CARD_IMAGE_ANDROID') },
      { translateY: between(0, ios ? 'MARGIN_TOP_SCALED_CARD_IMAGE_IOS' : 'MARGIN_TOP_SCALED_CARD_IMAGE') },
    ],
  };
}
