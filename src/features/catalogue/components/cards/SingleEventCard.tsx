import { config } from '@/core/config/config';
import { _getTimeLeft } from '../../rules/_getTimeLeft';
import { distanceText } from '../../rules/distanceText';
import type { ListedRecord } from '../../rules/ListedRecord';
import { timeStringOf } from '../../rules/timeStringOf';
import { EventCardInfo } from './EventCardInfo';
import { OpenCloseIndicator } from './OpenCloseIndicator';

export type EventCardProps = {
  instance: ListedRecord;
  /** Where the guest is: "60.17:24.94". */
  deviceCoordinates: string | null;
};

/** An event with the time until it begins or since it ended; a venue with its town, and whether it is open. */
export function SingleEventCard({ instance, deviceCoordinates }: EventCardProps) {
  const { startTime, endTime, city, openingHours, venue } = instance;
  return (
    <EventCardInfo
      instance={instance}
      distance={distanceText(deviceCoordinates, instance) || distanceText(deviceCoordinates, venue)}
      text={startTime ? _getTimeLeft(startTime, endTime, timeStringOf(startTime)) : city}
      badge={
        config.enableOpeningHours && openingHours ? (
          <OpenCloseIndicator pageType="venueListItem" openingHours={openingHours} />
        ) : null
      }
    />
  );
}
