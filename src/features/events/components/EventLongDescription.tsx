/*
 * Draws an event's name as a heading above its long text, or nothing at all.
 */
import { View } from 'react-native';
import { config } from '@/core/config/config';
import { stylize } from '@/features/placePage/components/mainPageStyles';
import { Text } from '@/ui/Text';

type EventLongDescriptionProps = { name?: string; longDescription?: string };

export function EventLongDescription({ name, longDescription }: EventLongDescriptionProps) {
  // The config can switch the block off for the whole app. A name or text of blanks only counts as
  // missing, so a heading never stands without its text.
  if (!config.UI_CONFIG.MainPage.isLongDescription || !name?.trim() || !longDescription?.trim()) return null;
  return (
    <View style={stylize('longDescriptionContainer')}>
      <Text role="heading" style={stylize('longDescriptionTitle')}>
        {name}
      </Text>
      <Text style={stylize('longDescriptionText')}>{longDescription}</Text>
    </View>
  );
}
