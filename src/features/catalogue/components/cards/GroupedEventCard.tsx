import { texts } from '@/core/texts/texts';
import { distanceText } from '../../rules/distanceText';
import { timeStringOf } from '../../rules/timeStringOf';
import { EventCardInfo } from './EventCardInfo';
import type { EventCardProps } from './SingleEventCard';

/** An event with several performances: it says when the next one is. */
export function GroupedEventCard({ instance, deviceCoordinates }: EventCardProps) {
  return (
    <EventCardInfo
      instance={instance}
      distance={distanceText(deviceCoordinates, instance)}
      text={instance.startTime ? `${texts.groupedEventDateText}: ${timeStringOf(instance.startTime)}` : ''}
    />
  );
}
