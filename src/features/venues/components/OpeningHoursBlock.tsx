import { View } from 'react-native';
import type { OpeningHoursRecord } from '@/api/records';
import { config } from '@/core/config/config';
import { texts } from '@/core/texts/texts';
import { OpenCloseIndicator } from '@/features/catalogue/components/cards/OpenCloseIndicator';
import { stylize } from '@/features/catalogue/components/cards/openCloseIndicatorStyles';
import { Text } from '@/ui/Text';

/** Whether a place is open now, and when it is, in the venue's own words. */
export function OpeningHoursBlock({ openingHours }: { openingHours?: OpeningHoursRecord | null }) {
  if (!config.enableOpeningHours || !openingHours) return null;
  const { description, exceptions } = openingHours;
  return (
    <>
      <Text role="heading" style={stylize('indicatorTitle')}>
        {texts.workingTimeTitle}
      </Text>
      <OpenCloseIndicator pageType="venueSingleView" openingHours={openingHours} />
      <OpeningHoursText text={description} />
      <OpeningHoursExceptions exceptions={exceptions} />
    </>
  );
}

/** All that are described, whichever day they are for. */
function OpeningHoursExceptions({ exceptions }: Partial<Pick<OpeningHoursRecord, 'exceptions'>>) {
  if (!exceptions?.some(({ description }) => description)) return null;
  return (
    <View style={stylize('exceptionListContainer')}>
      {exceptions.map(({ description }, index) => (
        <OpeningHoursText key={index} text={description} />
      ))}
    </View>
  );
}

const OpeningHoursText = ({ text }: { text?: string }) =>
  text ? <Text style={stylize('workingTimeText')}>{text}</Text> : null;
