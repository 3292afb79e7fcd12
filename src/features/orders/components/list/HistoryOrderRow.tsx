/*
 * Draws one order of the history as a pressable row, shifted vertically by an animated value from
 * outside, which can move the row without rendering it again.
 */
import { memo } from 'react';
import { Animated } from 'react-native';
import type { OrderRecord } from '@/api/records';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { historyLines } from '../../rules/orderTexts';
import { orderIcon } from '../orderIcon';
import { stylize, stylizeConst } from './ordersListStyles';

type HistoryOrderRowProps = {
  order: OrderRecord;
  /** How far below its place the history still is. */
  translateY: Animated.Value;
  /**
   * Takes the order as an argument, so one stable function can serve many rows. A new function per
   * render would defeat memo.
   */
  onOpen: (order: OrderRecord) => void;
};

/**
 * memo compares the props by reference, so an order changed in place would not be drawn anew.
 */
export const HistoryOrderRow = memo(function HistoryOrderRow({
  order,
  translateY,
  onOpen,
}: HistoryOrderRowProps) {
  return (
    <Animated.View style={{ transform: [{ translateY }] }}>
      <Touchable
        feedback="ripple"
        pressColor={stylizeConst('RIPPLE_COLOR_ORDER_HISTORY_ROW')}
        style={stylize('orderHistoryRow')}
        onPress={() => onOpen(order)}
      >
        <Text style={stylize('orderHistoryRowText')}>{historyLines(order).join('\n')}</Text>
        <Icon {...orderIcon('ORDER_HISTORY_ROW')} />
      </Touchable>
    </Animated.View>
  );
});
