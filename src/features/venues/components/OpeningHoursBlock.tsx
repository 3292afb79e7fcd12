import { View } from 'react-native';
import type { OpeningHoursRecord } from '@/api/records';
import { config } from '@/core/config/config';
import { texts } from '@/core/texts/texts';
import { Text } from '@/ui/Text';
import { OpenCloseIndicator } from '@/features/catalogue/components/cards/OpenCloseIndicator';
import { stylize } from '@/features/catalogue/components/cards/openCloseIndicatorStyles';

/** Whether a place is open now, and when it is, in the venue's own words. */
export function OpeningHoursBlock({ openingHours }: { openingHours?: OpeningHoursRecord | null }) {
  if (!config.enableOpeningHours || !openingHours) return null;
  const { description, exceptions } = openingHours;
  const unusual = (exceptions ?? []).flatMap(exception => exception.description || []);
  return (
    <>
      <Text role="heading" style={stylize('indicatorTitle')}>
        {texts.workingTimeTitle}
      </Text>
      <OpenCloseIndicator pageType="venueSingleView" openingHours={openingHours} />
      {description ? <Text style={stylize('workingTimeText')}>{description}</Text> : null}
      {unusual.length > 0 && (
        <View style={stylize('exceptionListContainer')}>
          {unusual.map((text, index) => (
            <Text key={index} style={stylize('workingTimeText')}>
              {text}
            </Text>
          ))}
        </View>
      )}
    </>
  );
}
