import dayjs from 'dayjs';
import { View } from 'react-native';
import type { EventRecord, VenueRecord } from '@/api/records';
import { texts } from '@/core/texts/texts';
import { carriedPicture } from '@/features/catalogue/rules/getLocalImageUrl';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { ArrowLink } from './ArrowLink';
import { stylize } from './venuePageStyles';

type VenueScheduleProps = {
  events: VenueRecord['events'];
  openEvents: () => void;
  onSelectEvent: (event: EventRecord) => void;
};

/** Pictures that this version of the app doesn't carry belong to events that are meant for a later one. */
const filterVenueEvents = (events: EventRecord[]) =>
  events.filter(({ imageUrl }) => !imageUrl?.startsWith('file://') || carriedPicture(imageUrl) !== undefined);

/** The events of a venue. */
export function VenueSchedule({ events, openEvents, onSelectEvent }: VenueScheduleProps) {
  if (!events || filterVenueEvents(events).length === 0) return null;
  return (
    <View style={stylize('block')}>
      <Text role="heading" style={stylize('title')}>
        {texts.schedule}
      </Text>
      {events.map(event => (
        <Touchable key={event.id} style={stylize('scheduleRow')} onPress={() => onSelectEvent(event)}>
          {!!event.startTime && (
            <Text style={stylize('scheduleDate')}>{dayjs(event.startTime).format('DD.MM.YYYY')}</Text>
          )}
          <Text style={stylize('scheduleName')}>{event.name}</Text>
        </Touchable>
      ))}
      <ArrowLink text={texts.openEvents} onPress={openEvents} />
    </View>
  );
}
