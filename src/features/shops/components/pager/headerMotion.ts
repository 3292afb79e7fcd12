import type { Animated } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { stylizeConst } from '../productsPageStyles';

const size = (key: string) => stylizeConst<number>(key) ?? 0;

/** Of a shop's picture, before its list is scrolled. */
export const headerHeight = () => Math.trunc(windowSize.get().height * size('MAX_HEIGHT_SHOP_IMAGE_COEF'));

/** Rises with the list until the header has only its least height and that padding left. */
function rise(scrollY: Animated.Value, padding: string, speed: number) {
  const way = Math.max(1, headerHeight() - size('MIN_HEIGHT_SHOP_IMAGE') - size(padding));
  return scrollY.interpolate({
    inputRange: [0, 2 * way],
    outputRange: [0, -2 * way * speed],
    extrapolate: 'clamp',
  });
}

export const headerShift = (scrollY: Animated.Value) => rise(scrollY, 'PADDING_TOP_IMAGE', 1 / 2);
/** The arrows stay in the middle of what is left of the header. */
export const arrowsShift = (scrollY: Animated.Value) => rise(scrollY, 'PADDING_TOP_IMAGE_CONTAINER', 1 / 4);
