/*
 * Shows the rating title above the order's time and event name. Pressing the time or the name
 * calls onPress, while the title lies outside the touchable.
 */
import { View } from 'react-native';
import type { OrderRecord } from '@/api/records';
import { texts } from '@/core/texts/texts';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { paddedTimeText } from '../../rules/orderTexts';
import { stylize } from './ratingStyles';

/** Says which order the faces are for. */
export function RatingOrderHeader({ order, onPress }: { order: OrderRecord; onPress: () => void }) {
  // The double negation turns a missing or empty event name into false, which renders nothing. An
  // empty string would itself become a child outside a Text.
  return (
    <View style={stylize('feedbackOrderDataContainer')}>
      <Text role="heading" style={stylize('feedbackPageOrderTitle')}>
        {texts.instantFeedbackTitle}
      </Text>
      <Touchable onPress={onPress}>
        <Text style={stylize('feedbackPageOrderTitle')}>{paddedTimeText(order.creationTime)}</Text>
        {!!order.event?.name && (
          <Text style={stylize('feedbackPageOrderDescription')}>{order.event.name}</Text>
        )}
      </Touchable>
    </View>
  );
}
