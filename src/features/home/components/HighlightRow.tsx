import { Image, View } from 'react-native';
import type { CouponRecord, EventRecord, HighlightRecord } from '@/api/records';
import { joined } from '@/core/helpers/joined';
import { texts } from '@/core/texts/texts';
import { _getTimeLeft } from '@/features/catalogue/rules/_getTimeLeft';
import { distanceText } from '@/features/catalogue/rules/distanceText';
import { getLocalImageUrl } from '@/features/catalogue/rules/getLocalImageUrl';
import { timeStringOf } from '@/features/catalogue/rules/timeStringOf';
import { useShownCoupon } from '@/features/coupons/hooks/useShownCoupon';
import { useTimeLeft } from '@/features/coupons/hooks/useTimeLeft';
import { releaseTimeText } from '@/features/coupons/rules/timeTexts';
import { iconsOf } from '@/theme/iconsOf';
import { Icon } from '@/ui/icons/Icon';
import { pictureFill } from '@/ui/pictureFill';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize, stylizeConst } from './frontPageStyles';

type HighlightRowProps = {
  highlight: HighlightRecord;
  /** Where the guest is: "60.17:24.94". */
  coordinates: string | null;
  onPress: () => void;
};

/** A picture that leads to a venue, an event, a piece of news or a coupon; nothing for any other kind. */
export function HighlightRow({ highlight, coordinates, onPress }: HighlightRowProps) {
  if (highlight.type === 'coupon') return <CouponRow copy={highlight.target} onPress={onPress} />;
  const content = contentOf(highlight, coordinates);
  return content && <Row {...content} imageUrl={highlight.target.imageUrl} onPress={onPress} />;
}

/** Tells no more than the list of coupons: nothing of a prize under its cover, nor of a coupon before its release. */
function CouponRow({ copy, onPress }: { copy: CouponRecord; onPress: () => void }) {
  const { name, shortDescription, imageUrl, scratchable, releaseTime } = useShownCoupon(copy);
  const timeLeft = useTimeLeft(releaseTime);
  if (timeLeft) return <Row title={texts.openableCoupon} description={releaseTimeText(timeLeft)} />;
  const words = scratchable ? { title: texts.ScratchText } : { title: name, description: shortDescription };
  return <Row {...words} descriptionLines={4} imageUrl={imageUrl} onPress={onPress} />;
}

type RowProps = HighlightContent & { imageUrl?: string | null; onPress?: () => void };

function Row({
  title,
  description,
  descriptionLines = 2,
  venueLine,
  place,
  hasPin,
  imageUrl,
  onPress,
}: RowProps) {
  return (
    <Touchable style={stylize('highlight')} disabled={!onPress} onPress={onPress}>
      <Image
        resizeMethod="resize"
        source={getLocalImageUrl(imageUrl)}
        resizeMode="cover"
        style={pictureFill}
      />
      <View style={stylize('highlightContent')}>
        <Text numberOfLines={1} style={stylize('highlightTitle')}>
          {title}
        </Text>
        {description ? (
          <Text numberOfLines={descriptionLines} style={stylize('highlightDescription')}>
            {description}
          </Text>
        ) : null}
        {venueLine ? (
          <Text numberOfLines={1} style={stylize('highlightText')}>
            {venueLine}
          </Text>
        ) : null}
        {place || hasPin ? (
          <View style={stylize('highlightPlace')}>
            {hasPin && <Icon {...iconsOf(stylizeConst)('NEWS_DISTANCE')} style={stylize('distanceIcon')} />}
            <Text numberOfLines={1} style={stylize('highlightText')}>
              {place}
            </Text>
          </View>
        ) : null}
      </View>
    </Touchable>
  );
}

type HighlightContent = {
  title?: string;
  description?: string;
  descriptionLines?: number;
  venueLine?: string;
  place?: string;
  hasPin?: boolean;
};

function contentOf({ type, target }: HighlightRecord, coordinates: string | null): HighlightContent | null {
  switch (type) {
    case 'venue':
      return {
        title: target.name,
        description: target.shortDescription,
        place: joined(' - ', target.city, distanceText(coordinates, target)),
        hasPin: true,
      };
    case 'event':
      return contentOfEvent(target, coordinates);
    case 'news':
      return { title: target.title, description: target.shortDescription, descriptionLines: 4 };
    default:
      return null;
  }
}

function contentOfEvent(event: EventRecord, coordinates: string | null): HighlightContent {
  const { name, shortDescription, startTime, endTime, venue } = event;
  const start = timeStringOf(startTime);
  const distance = distanceText(coordinates, venue);
  return {
    title: name,
    description: shortDescription,
    venueLine: joined(' - ', venue?.name, start),
    place: joined(' - ', distance, startTime ? _getTimeLeft(startTime, endTime, start) : ''),
    hasPin: distance !== '',
  };
}
