import { useState } from 'react';
import { View } from 'react-native';
import type { VenueRecord } from '@/api/records';
import { config } from '@/core/config/config';
import { texts } from '@/core/texts/texts';
import { DiagonalImage } from '@/ui/diagonal/DiagonalImage';
import { DiagonalList } from '@/ui/diagonal/DiagonalList';
import { Text } from '@/ui/Text';
import { ArrowLink } from './ArrowLink';
import { OpeningHoursBlock } from './OpeningHoursBlock';
import { stylize } from './venuePageStyles';

type VenueAddressProps = {
  venue: VenueRecord;
  /** The block is at least so high. */
  imageHeight: number;
  /** Only where there is a place to show. */
  openOnMap?: () => void;
};

/** What a tilted block needs above and below its content. */
const diagonalVerticalOffset = 25;

/** Where a venue is, and when it is open. */
export function VenueAddress({ venue, imageHeight, openOnMap }: VenueAddressProps) {
  const [contentHeight, setContentHeight] = useState(0);
  const { name, streetAddress, postalCode, city, openingHours } = venue;
  const height = imageHeight > contentHeight ? imageHeight : contentHeight + diagonalVerticalOffset;
  return (
    <DiagonalList itemHeight={height} cutOnTheTop>
      <DiagonalImage diagonalType="View" itemHeight={height} style={stylize('address')}>
        <View
          style={[
            stylize('addressContent'),
            !config.UI_CONFIG.DiagonalImages.enabled && stylize('straightAddress'),
          ]}
          onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
        >
          <Text role="heading" style={stylize('addressTitle')}>
            {texts.address}
          </Text>
          <Text style={stylize('addressText')}>{name}</Text>
          <Text style={stylize('addressText')}>{streetAddress}</Text>
          <Text style={stylize('addressText')}>{[postalCode, city].filter(Boolean).join(' ')}</Text>
          {openOnMap && <ArrowLink on="address" text={texts.openMap} onPress={openOnMap} />}
          <OpeningHoursBlock openingHours={openingHours} />
        </View>
      </DiagonalImage>
    </DiagonalList>
  );
}
