/*
 * Shows the delivery types as a bar of tabs and reports the pressed one through `onSelect`. The
 * choice isn't kept here: the highlight follows `selected`, so it moves only when the caller
 * passes another value.
 */
import { View } from 'react-native';
import { textOf } from '@/core/texts/texts';
import { styles } from '@/theme/styles';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize, tabColors } from './productTabsStyles';

/**
 * The strings serve as keys and are compared exactly, so they must be distinct and `selected`
 * written alike: with 'Pickup' selected, the tab 'PICKUP' wouldn't light up.
 */
type Props = { deliveries: string[]; selected?: string; onSelect: (delivery: string) => void };

export function DeliveryTypeTabs({ deliveries, selected, onSelect }: Props) {
  // A single delivery type leaves nothing to choose.
  if (deliveries.length < 2) return null;
  return (
    <View role="tablist" style={styles().viewPagerBar}>
      {deliveries.map((delivery, index) => (
        <Touchable
          key={delivery}
          role="tab"
          aria-selected={delivery === selected}
          feedback="highlight"
          pressColor={tabColors.pressed}
          style={[
            styles().featureDeliveryItem,
            stylize(index === 0 ? 'firstDelivery' : 'laterDelivery'),
            delivery === selected && stylize('selectedDelivery'),
          ]}
          onPress={() => onSelect(delivery)}
        >
          <Text
            style={[
              styles().featureDeliveryItemText,
              stylize('deliveryText'),
              delivery === selected && stylize('selectedDeliveryText'),
            ]}
          >
            {textOf(`deliveryType_${delivery}`) ?? delivery}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}
