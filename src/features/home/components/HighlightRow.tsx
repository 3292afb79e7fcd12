import { Image, View } from 'react-native';
import type { EventRecord, HighlightRecord } from '@/api/records';
import { useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { _getTimeLeft } from '@/features/catalogue/rules/_getTimeLeft';
import { distanceText } from '@/features/catalogue/rules/distanceText';
import { getLocalImageUrl } from '@/features/catalogue/rules/getLocalImageUrl';
import { timeStringOf } from '@/features/catalogue/rules/timeStringOf';
import { selectIsCovered } from '@/features/coupons/state/couponsSelectors';
import { iconsOf } from '@/theme/iconsOf';
import { Icon } from '@/ui/Icon';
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
  const isCovered = useAppSelector(
    state => highlight.type === 'coupon' && selectIsCovered(state, highlight.target),
  );
  const content: HighlightContent | null = isCovered
    ? { title: texts.ScratchText }
    : contentOf(highlight, coordinates);
  if (!content) return null;
  const { title, description, descriptionLines = 2, venueLine, place, hasPin } = content;

  return (
    <Touchable style={stylize('highlight')} onPress={onPress}>
      <Image
        resizeMethod="resize"
        source={getLocalImageUrl(highlight.target.imageUrl)}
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

const joined = (parts: (string | undefined | null)[]) => parts.filter(Boolean).join(' - ');

function contentOf({ type, target }: HighlightRecord, coordinates: string | null): HighlightContent | null {
  switch (type) {
    case 'venue':
      return {
        title: target.name,
        description: target.shortDescription,
        place: joined([target.city, distanceText(coordinates, target)]),
        hasPin: true,
      };
    case 'event':
      return contentOfEvent(target, coordinates);
    case 'news':
      return { title: target.title, description: target.shortDescription, descriptionLines: 4 };
    case 'coupon':
      return { title: target.name, description: target.shortDescription, descriptionLines: 4 };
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
    venueLine: joined([venue?.name, start]),
    place: joined([distance, start && _getTimeLeft(startTime, endTime, start)]),
    hasPin: distance !== '',
  };
}
