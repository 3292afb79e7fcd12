/*
 * Renders one order as a pressable row: delivery kind and age, destination and total, then its
 * status above a progress line. The current status code drives the lower half: it chooses between
 * a ready message and the status with its estimated time, and it sets the length of the line. The
 * age is worked out at render from the creation time and the moment that useNow gives.
 */
import { View } from 'react-native';
import type { OrderRecord } from '@/api/records';
import { useNow } from '@/core/helpers/time/useNow';
import { texts } from '@/core/texts/texts';
import { windowSize } from '@/platform/windowSize/windowSize';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { currentCode, isStatusReady, progressOf, readyText } from '../../rules/orderStatus';
import {
  ageText,
  destinationText,
  etaText,
  isSeatOrder,
  statusText,
  totalText,
} from '../../rules/orderTexts';
import { OrderAnimationLine } from '../OrderAnimationLine';
import { orderIcon } from '../orderIcon';
import { stylize, stylizeConst } from './ordersListStyles';

export function ActiveOrderRow({ order, onPress }: { order: OrderRecord; onPress: () => void }) {
  const now = useNow(60_000);
  // Used twice: the destination gets 70 percent, rounded down, so 375 gives 262 and leaves the
  // rest to the price, and the progress line is a share of the whole.
  const { width } = windowSize.get();
  const code = currentCode(order);

  // The line isn't measured here, unlike in the order bar: it starts at 0 and takes
  // progressOf(code) times the window's width, so a progress of 0.5 at 375 gives 187.5. This fits
  // as long as the row is as wide as the window. The destination keeps to one line and is cut off
  // when longer, so the row's height doesn't depend on it.
  return (
    <Touchable feedback="ripple" pressColor={stylizeConst('RIPPLE_COLOR_ORDER_ACTIVE_ROW')} onPress={onPress}>
      <View style={stylize('orderRowDelivery')}>
        <Text style={stylize('orderRowDeliveryLabel')}>
          {isSeatOrder(order) ? texts.toimitus : texts.nouto}
        </Text>
        <Text style={stylize('orderRowDeliveryValue')}>{ageText(order.creationTime, now)}</Text>
      </View>
      <View style={stylize('orderRowPrice')}>
        <Text
          numberOfLines={1}
          style={[stylize('orderRowPriceDelivery'), { width: Math.floor(width * 0.7) }]}
        >
          {destinationText(order)}
        </Text>
        <Text style={stylize('orderRowPriceValue')}>{totalText(order)}</Text>
      </View>
      {isStatusReady(code) ? (
        <View style={stylize('readyOrderRowStatus')}>
          <Text style={stylize('orderRowLastStatusText')}>{readyText(order)}</Text>
          <Icon {...orderIcon('READY_ORDER_ROW_STATUS')} />
        </View>
      ) : (
        <View style={stylize('orderRowPrice')}>
          <Text style={stylize('orderRowPriceDelivery')}>{statusText(code)}</Text>
          <Text style={stylize('orderRowPriceDelivery')}>{etaText(order)}</Text>
        </View>
      )}
      <View style={stylize('orderRowAnimationLine')}>
        <OrderAnimationLine activeLayout={{ x: 0, width: width * progressOf(code) }} />
      </View>
    </Touchable>
  );
}
