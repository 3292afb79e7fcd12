import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { constants } from '@/core/helpers/constants';
import { isOnTop } from '@/core/navigation/isOnTop';
import { useScreen } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { selectKeyboardIsOpened } from '@/core/navigation/uiReducer';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/state/hooks';
import { springIfSeen } from '@/ui/springIfSeen';
import { orderDetailsRoute } from '../../navigation/orderDetailsRoute';
import { followedOrder } from '../../rules/followedOrder';
import { toggleMiniOrderStatus } from '../../state/orderActions';
import { selectActiveOrders } from '../../state/orderSelectors';
import { LINE_HEIGHT } from '../OrderAnimationLine';
import { stylize } from './orderBarStyles';
import { OrderPhases } from './OrderPhases';

/** How far the most advanced open order is, at the foot of nearly every page. */
export function MinimizedOrderStatus() {
  const { route, navigator } = useScreen();
  const store = useAppStore();
  const order = useAppSelector(state => {
    const noRoom = route.title === 'CodesInputPage' && selectKeyboardIsOpened(state);
    return route.isHideMinimizedOrderStatus || noRoom ? undefined : followedOrder(selectActiveOrders(state));
  });
  const height = useBarHeight(order !== undefined);

  const open = () => {
    if (!order || !isOnTop({ route, navigator })) return;
    if (selectActiveOrders(store.getState()).length === 1) {
      navigator.push(orderDetailsRoute(order, { isActiveOrder: true }));
    } else if (route.title !== 'OrdersListPage') navigator.push(routeTo('OrdersListPage'));
  };

  return (
    <Animated.View style={[stylize('minStatusContainer'), { height }]}>
      {order && <OrderPhases order={order} onPress={open} />}
    </Animated.View>
  );
}

/** A page begins with its bar as it is; later it springs open and shut. */
function useBarHeight(shown: boolean) {
  const { route, navigator } = useScreen();
  const dispatch = useAppDispatch();
  const toValue = shown ? constants.minimizedViewsHeight + LINE_HEIGHT : 0;
  const [height] = useState(() => new Animated.Value(toValue));
  const mounted = useRef(false);

  useEffect(() => {
    if (!mounted.current) {
      mounted.current = true;
      dispatch(toggleMiniOrderStatus(shown));
      return;
    }
    const page = { route, navigator };
    const spring = springIfSeen(page, height, { toValue, friction: 6, overshootClamping: !shown });
    spring.start(({ finished }) => finished && shown && dispatch(toggleMiniOrderStatus(true)));
    return spring.stop;
  }, [dispatch, height, shown, toValue, route, navigator]);

  return height;
}
