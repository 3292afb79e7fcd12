/*
 * Draws a product's buy button with a circle for the count. A press only calls addToCart; the
 * circle follows the count that the parent hands back, and one animated value sets its width,
 * height and corner radius together.
 */
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { useScreen } from '@/core/navigation/Navigator';
import { texts } from '@/core/texts/texts';
import { springIfSeen } from '@/ui/springIfSeen';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize, stylizeConst } from '../productsPageStyles';

const DIAMETER = 30;

/** Carries the number of pieces in the cart, in a circle that springs open with the first. */
export function BuyButton({ count, addToCart }: { count: number; addToCart: () => void }) {
  const { route, navigator } = useScreen();
  const inCart = count > 0;
  // A card that mounts with pieces already in the cart starts at the full 30, so its circle
  // doesn't grow from nothing.
  const [diameter] = useState(() => new Animated.Value(inCart ? DIAMETER : 0));

  useEffect(() => {
    // The effect depends on inCart, not on count: going from 0 to 1 starts the spring, from 1 to 2
    // changes just the number.
    if (!inCart) return;
    springIfSeen({ route, navigator }, diameter, { toValue: DIAMETER, friction: 5, tension: 50 }).start();
    // Back to 0 when the last piece goes, so that the next first piece springs open again.
    return () => diameter.setValue(0);
  }, [inCart, diameter, route, navigator]);

  return (
    <Touchable
      feedback="highlight"
      pressColor={stylizeConst('UNDERLAY_COLOR_BUY_BUTTON')}
      style={stylize('buyButton')}
      hitSlop={8}
      onPress={addToCart}
    >
      <View style={stylize('buyButtonContent')}>
        <Text style={stylize('buyButtonText')}>{texts.addToCart}</Text>
        {inCart && (
          <Animated.View
            style={[stylize('animatedCircle'), { width: diameter, height: diameter, borderRadius: diameter }]}
          >
            <Text style={stylize('animatedCircleText')}>{count}</Text>
          </Animated.View>
        )}
      </View>
    </Touchable>
  );
}
