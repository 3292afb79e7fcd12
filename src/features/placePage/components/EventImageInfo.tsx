import { View } from 'react-native';
import { _getTimeLeft } from '@/features/catalogue/rules/_getTimeLeft';
import { timeStringOf } from '@/features/catalogue/rules/timeStringOf';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize } from './mainPageStyles';

type EventImageInfoProps = {
  name?: string;
  /** What a venue is, on its own page. */
  venueName?: string;
  /** Without it the venue's name leads nowhere. */
  openVenue?: () => void;
  startTime?: number;
  endTime?: number | null;
};

/** The texts on the picture of an event or a venue: the name, the venue and the time. */
export function EventImageInfo({ name, venueName, openVenue, startTime, endTime }: EventImageInfoProps) {
  const time = startTime ? _getTimeLeft(startTime, endTime, timeStringOf(startTime)) : '';
  return (
    <View style={stylize('eventImageInfoContainer')}>
      <Text role="heading" style={stylize('currentEventTitleText')}>
        {name}
      </Text>
      {venueName ? <VenueLink venueName={venueName} openVenue={openVenue} /> : null}
      {time ? <Text style={stylize('currentEventAdditionText')}>{time}</Text> : null}
    </View>
  );
}

function VenueLink({ venueName, openVenue }: Pick<EventImageInfoProps, 'venueName' | 'openVenue'>) {
  const name = <Text style={stylize('currentEventDescText')}>{venueName}</Text>;
  return openVenue ? <Touchable onPress={openVenue}>{name}</Touchable> : name;
}
