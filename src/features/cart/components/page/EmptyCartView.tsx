import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { nativeDriver } from '@/ui/animationDriver';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { cartIcon, stylize } from '../shoppingCartStyles';

/** Long enough for a cart that has just become an order to leave unseen. */
const DELAY = 400;

export function EmptyCartView({ text, iconName }: { text: string; iconName?: string }) {
  const { height } = windowSize.get();
  const [offset] = useState(() => new Animated.Value(-height));
  const icon = cartIcon('EMPTY_CART');

  useEffect(() => {
    const drop = Animated.spring(offset, { toValue: 0, delay: DELAY, ...nativeDriver });
    drop.start();
    return () => drop.stop();
  }, [offset]);

  const opacity = offset.interpolate({
    inputRange: [Math.min(70 - height / 2, -1), 0],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <View style={stylize('emptyCartPageContainer')}>
      <Animated.View style={[stylize('emptyCartColumn'), { opacity, transform: [{ translateY: offset }] }]}>
        <Icon {...icon} name={iconName ?? icon.name} style={stylize('emptyCartIcon')} />
        <Text style={stylize('emptyCartErrorText')}>{text}</Text>
      </Animated.View>
    </View>
  );
}
