import { View } from 'react-native';
import { stylize } from '@/features/placePage/components/mainPageStyles';
import { Text } from '@/ui/Text';

/** What the organiser says on the event's picture. A press on it is one on the picture. */
export function EventMarketingText({ text }: { text?: string | null }) {
  return (
    <View style={stylize('eventImageMarketingText')}>
      <Text style={stylize('currentEventDescText')}>{text?.trim()}</Text>
    </View>
  );
}
