/*
 * Draws the order bar: either the three phase names side by side or a single ready message, inside
 * one touchable with an animated line beneath. The order's current status code is turned into a
 * phase index, and that index picks both the highlighted name and the measured layout handed to
 * the line. Layouts arrive only after a layout pass, so the line starts without a target and gets
 * one once onLayout has stored it.
 */
import { useState } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';
import type { OrderRecord } from '@/api/records';
import { texts } from '@/core/texts/texts';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { currentCode, isPickup, isStatusReady, priorityByStatus, readyText } from '../../rules/orderStatus';
import { OrderAnimationLine, type ActiveLayout } from '../OrderAnimationLine';
import { orderIcon } from '../orderIcon';
import { MinimizedOrderStatusItem } from './MinimizedOrderStatusItem';
import { stylize } from './orderBarStyles';

/** The three phases of an order, or that it is ready, over stripes that reach to the end of its phase. */
export function OrderPhases({ order, onPress }: { order: OrderRecord; onPress: () => void }) {
  // Keyed by phase index. An entry is missing until its item has been laid out, so layouts[phase]
  // can be undefined.
  const [layouts, setLayouts] = useState<Record<number, ActiveLayout>>({});
  const phase = priorityByStatus(currentCode(order));
  const ready = isStatusReady(currentCode(order));
  // The order must match the numbers from priorityByStatus, as names[phase], index === phase and
  // layouts[phase] use them as positions counted from 0.
  const names = [
    texts.minStatus_firstPhase,
    texts.minStatus_secondPhase,
    isPickup(order) ? texts.minStatus_thirdPhase_pickup : texts.minStatus_thirdPhase_seat,
  ];

  // Keeps the first layout that has a width: a stored width of 0 is replaced by a later 120, but a
  // further 140 returns the same object and leaves the state unchanged.
  const measure =
    (index: number) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      // A page that lies under another may have no size yet.
      setLayouts(known => (known[index]?.width ? known : { ...known, [index]: layout }));

  return (
    <Touchable aria-label={ready ? readyText(order) : names[phase]} activeOpacity={0.6} onPress={onPress}>
      <View style={stylize('minStatusContent')}>
        {ready ? (
          <View style={stylize('readyOrderAnimation')} onLayout={measure(phase)}>
            <Text style={stylize('readyOrderAnimationText')}>{readyText(order)}</Text>
            <Icon {...orderIcon('READY_ORDER_STATUS')} style={stylize('readyOrderAnimationIcon')} />
          </View>
        ) : (
          names.map((name, index) => (
            <MinimizedOrderStatusItem
              key={index}
              statusItem={index + 1}
              statusName={name}
              active={index === phase}
              onLayout={measure(index)}
            />
          ))
        )}
      </View>
      <OrderAnimationLine activeLayout={layouts[phase]} />
    </Touchable>
  );
}
