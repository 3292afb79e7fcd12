import { memo, useEffect, useState } from 'react';
import { Animated, View, type ColorValue } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { nativeDriver } from '../animationDriver';
import { Loader } from '../Loader';
import { EmptyPageRetryIcon } from './EmptyPageRetryIcon';
import { stylize, stylizeConst } from './emptyPageStyles';
import { EmptyPageText } from './EmptyPageText';

type EmptyPageProps = {
  isLoading: boolean;
  /** Shown when nothing is being loaded. */
  text: string;
  /** Tries again. */
  callBack: () => void;
  /** Of the loader. */
  color?: ColorValue;
};

/**
 * The page in place of data that are missing; it drops in from above. It redraws only when `isLoading`
 * changes, so that text and callback belong to the request that has just ended.
 */
export const EmptyPage = memo(
  function EmptyPage({ isLoading, text, callBack, color }: EmptyPageProps) {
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
      <View style={stylize('containerStyle')}>
        <Animated.View style={[stylize('initialAnimated'), { opacity, transform: [{ translateY: offset }] }]}>
          {isLoading ? (
            <Loader style={stylize('loaderStyle')} size={stylizeConst('LOADER_SIZE')} color={color} />
          ) : (
            <EmptyPageRetryIcon callBack={callBack} />
          )}
          <EmptyPageText text={isLoading ? '' : text} />
        </Animated.View>
      </View>
    );
  },
  (before, after) => before.isLoading === after.isLoading,
);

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
