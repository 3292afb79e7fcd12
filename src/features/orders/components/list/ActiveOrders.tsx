/*
 * Lists the active orders from the store under a heading with their count, or shows a text when
 * there are none. A pressed row hands its order to onOpen.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import type { OrderRecord } from '@/api/records';
import { useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { Text } from '@/ui/Text';
import { selectActiveOrders } from '../../state/orderSelectors';
import { ActiveOrderRow } from './ActiveOrderRow';
import { stylize } from './ordersListStyles';

export function ActiveOrders({ onOpen }: { onOpen: (order: OrderRecord) => void }) {
  const orders = useAppSelector(selectActiveOrders);
  // The key belongs on the Fragment, the outermost element of each turn. A separator precedes each
  // row but the first: three orders give two lines, and one order gives none.
  return (
    <>
      <View style={stylize('listTitleWrapper')}>
        <Text role="heading" style={stylize('listTitle')}>{`${texts.activeOrders} (${orders.length})`}</Text>
      </View>
      {orders.length === 0 && <Text style={stylize('emptyActiveOrdersText')}>{texts.noActiveOrders}</Text>}
      {orders.map((order, index) => (
        <Fragment key={order.id}>
          {index > 0 && <View style={stylize('separator')} />}
          <ActiveOrderRow order={order} onPress={() => onOpen(order)} />
        </Fragment>
      ))}
    </>
  );
}
