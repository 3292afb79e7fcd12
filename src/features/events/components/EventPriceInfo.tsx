/*
 * Draws the price and the age limit under one shared heading, each as a label followed by its
 * value.
 */
import { View } from 'react-native';
import type { EventRecord } from '@/api/records';
import { texts } from '@/core/texts/texts';
import { stylize } from '@/features/placePage/components/mainPageStyles';
import { Text } from '@/ui/Text';

/** Shown only when both are known. */
export function EventPriceInfo({ priceText, ageLimitText }: Pick<EventRecord, 'priceText' | 'ageLimitText'>) {
  // An empty string counts as unknown just as null or undefined does, so neither label is drawn
  // without a value after it.
  if (!priceText || !ageLimitText) return null;
  return (
    <View style={stylize('longDescriptionContainer')}>
      <Text role="heading" style={stylize('longDescriptionTitle')}>
        {texts.info}
      </Text>
      <Text style={stylize('longDescriptionText')}>{`${texts.priceText} ${priceText}`}</Text>
      <Text style={stylize('longDescriptionText')}>{`${texts.ageLimitText} ${ageLimitText}`}</Text>
    </View>
  );
}
