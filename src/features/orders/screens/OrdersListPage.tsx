import { useCallback, useState } from 'react';
import { Animated, FlatList, View, type ListRenderItem } from 'react-native';
import type { OrderRecord } from '@/api/records';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppSelector } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { windowSize } from '@/platform/windowSize/windowSize';
import { spring } from '@/ui/animationDriver';
import { InfoLayer, type InfoParams } from '../components/InfoLayer';
import { ActiveOrders } from '../components/list/ActiveOrders';
import { HistoryHeading } from '../components/list/HistoryHeading';
import { HistoryOrderRow } from '../components/list/HistoryOrderRow';
import { stylize } from '../components/list/ordersListStyles';
import { orderDetailsRoute } from '../navigation/orderDetailsRoute';
import { selectActiveOrders, selectOrderHistory } from '../state/orderSelectors';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    OrdersListPage: InfoParams & { topInfoHint?: boolean; bottomInfoHint?: boolean };
  }
}

/** The guest's open orders and, on request, the earlier ones. After a purchase it thanks the guest. */
export function OrdersListPage({ route, navigator }: ScreenProps<'OrdersListPage'>) {
  const history = useAppSelector(selectOrderHistory);
  const [showInfo, setShowInfo] = useState(route.showInfo);
  const [orderHistoryOpened, setOrderHistoryOpened] = useState(false);
  const [translateY] = useState(() => new Animated.Value(windowSize.get().height));

  useStoreChange(selectActiveOrders, (now, before) => !now.length && before.length && setShowInfo(false));

  const openHistory = () => {
    setOrderHistoryOpened(true);
    spring(translateY, { toValue: 0, friction: 9 }).start();
  };

  const openOrder = useCallback(
    (order: OrderRecord, isActiveOrder = false) => {
      if (!isOnTop({ route, navigator })) return;
      const onBackPress = () => navigator.replace(routeTo('OrdersListPage'));
      navigator.replace(orderDetailsRoute(order, { isActiveOrder, onBackPress }));
    },
    [route, navigator],
  );
  const renderItem: ListRenderItem<OrderRecord> = useCallback(
    ({ item }) => <HistoryOrderRow order={item} translateY={translateY} onOpen={openOrder} />,
    [translateY, openOrder],
  );

  return (
    <View style={stylize('pageContainer')}>
      <FlatList
        ListHeaderComponent={
          <>
            <ActiveOrders onOpen={order => openOrder(order, true)} />
            <HistoryHeading opened={orderHistoryOpened} count={history.length} onOpen={openHistory} />
          </>
        }
        data={orderHistoryOpened ? history : null}
        keyExtractor={keyOf}
        renderItem={renderItem}
        initialNumToRender={10}
        // Few rows at a time, so that no frame has to wait for them.
        maxToRenderPerBatch={5}
        windowSize={5}
      />
      <InfoLayer
        visible={showInfo}
        titleContent={route.infoTitle || texts.orderSubmittedTitle}
        textContent={route.infoText || texts.orderSubmittedText}
        topHint={route.topInfoHint}
        bottomHint={route.bottomInfoHint}
        onClose={() => setShowInfo(false)}
      />
    </View>
  );
}

const keyOf = ({ id }: OrderRecord) => id;
