import { useEffect, useRef, useState } from 'react';
import { Animated, Platform, View } from 'react-native';
import { constants } from '@/core/helpers/constants';
import { priceText } from '@/core/helpers/money';
import type { RouteTitle } from '@/core/navigation/_navPages';
import { useScreen } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { selectKeyboardIsOpened } from '@/core/navigation/uiReducer';
import { useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { Icon } from '@/ui/icons/Icon';
import { springIfSeen } from '@/ui/springIfSeen';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { selectCartItemsCount, selectCartSum } from '../state/cartSelectors';
import { cartIcon, stylize, stylizeConst } from './shoppingCartStyles';

const VISIBLE_ROUTES: RouteTitle[] = [
  'FeaturePage',
  'MainPage',
  'ProductsContainer',
  'OpeningGoalPreview',
  'EventInfoPage',
  'CodesInputPage',
];

/** The cart's small bar at the foot of the pages where a guest shops: it counts along and leads to the cart. */
export function MinimizedCart() {
  return VISIBLE_ROUTES.includes(useScreen().route.title) && <CartBar />;
}

function CartBar() {
  const { route, navigator } = useScreen();
  const count = useAppSelector(selectCartItemsCount);
  const sum = useAppSelector(selectCartSum);
  const isTyping = useAppSelector(state => route.title === 'CodesInputPage' && selectKeyboardIsOpened(state));
  const motion = useBarMotion(count);
  if (count === 0 || isTyping) return null;

  const openCart = () => {
    const cartPage = navigator.getCurrentRoutes().findLast(({ title }) => title === 'CartPage');
    if (cartPage) navigator.jumpTo(cartPage);
    else navigator.push(routeTo('CartPage'));
  };

  return (
    <Animated.View
      role="group"
      aria-label={texts.pageTitle_CartPage}
      style={[stylize('minimizedCartContainer'), motion]}
    >
      <View aria-live="polite" style={stylize('minViewLeftBlock')}>
        <View style={stylize('minViewProductsCount')}>
          <Text style={stylize('minViewProductsCountText')}>{count}</Text>
        </View>
        <Text style={stylize('minViewProductsPriceText')}>{priceText(sum)}</Text>
      </View>
      <Touchable
        feedback="ripple"
        pressColor={stylizeConst('PRESS_COLOR_MIN_VIEW_BUY_BUTTON')}
        style={stylize('minViewBuyButton')}
        onPress={openCart}
      >
        <View style={stylize('minViewBuyButtonContent')}>
          <Text style={stylize('minViewBuyButtonText')}>{texts.checkoutLink}</Text>
          <Icon {...cartIcon('MIN_VIEW_BUY_ACTION')} style={stylize('minViewBuyButtonIcon')} />
        </View>
      </Touchable>
    </Animated.View>
  );
}

/** The bar grows with the first piece, and pulses with each further one. */
function useBarMotion(count: number) {
  const { route, navigator } = useScreen();
  const [{ height, pulse, scale }] = useState(() => {
    const pulse = new Animated.Value(0);
    const outputRange = Platform.OS === 'ios' ? [1.02, 1.07, 1.02] : [1, 1.05, 1];
    return {
      height: new Animated.Value(count > 0 ? constants.minimizedViewsHeight : 0),
      pulse,
      scale: pulse.interpolate({ inputRange: [0, 0.5, 1], outputRange, extrapolate: 'clamp' }),
    };
  });
  const counted = useRef(count);

  useEffect(() => {
    const before = counted.current;
    counted.current = count;
    if (count === 0) return height.setValue(0);
    const page = { route, navigator };
    if (before === 0) {
      springIfSeen(page, height, { toValue: constants.minimizedViewsHeight, friction: 6 }).start();
    }
    if (count > before && count > 1) {
      pulse.setValue(0);
      springIfSeen(page, pulse, { toValue: 1, friction: 7 }).start();
    }
  }, [count, height, pulse, route, navigator]);

  return { height, transform: [{ scale }] };
}
