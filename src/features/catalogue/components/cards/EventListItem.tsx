import { memo } from 'react';
import { Animated, View } from 'react-native';
import { DiagonalImage } from '@/ui/diagonal/DiagonalImage';
import { Touchable } from '@/ui/Touchable';
import { rowMotion, type RowPlace, type RowValues } from '../../hooks/rowMotion';
import { doesEventGrouped } from '../../rules/doesEventGrouped';
import { getLocalImageUrl } from '../../rules/getLocalImageUrl';
import type { ListedRecord } from '../../rules/ListedRecord';
import { rowHeight, rowTilt, stylize, stylizeConst } from '../eventsPageStyles';
import { GroupedEventCard } from './GroupedEventCard';
import { NotPublishedIcon } from './NotPublishedIcon';
import { SingleEventCard } from './SingleEventCard';
import { StarIcon } from './StarIcon';

/** Below, where the texts stand. */
const shade = 'linear-gradient(rgba(0, 0, 0, 0.2), rgba(0, 0, 0, 0.7) 45%)';

type EventListItemProps = {
  instance: ListedRecord;
  instanceIndex: number;
  deviceCoordinates: string | null;
  place: RowPlace;
  motion: RowValues;
  onPress: (id: string) => void;
  starInstance: (id: string, starred: boolean) => void;
};

/** A row of the events list or of the venues list. It is drawn anew only when its record changes. */
export const EventListItem = memo(function EventListItem({
  instance,
  instanceIndex,
  deviceCoordinates,
  place,
  motion,
  onPress,
  starInstance,
}: EventListItemProps) {
  const { id, name, imageUrl, highlighted, published, starred = false } = instance;
  const grouped = doesEventGrouped(instance.groupedEvents);
  const Card = grouped ? GroupedEventCard : SingleEventCard;
  const border = highlighted ? stylizeConst<number>('BORDER_WIDTH_HIGHLIGHTED_LIST_ITEM') : undefined;
  const height = rowHeight() - (border ?? 0);
  const { opacity, translateY } = rowMotion(instanceIndex, place, motion);

  return (
    <Animated.View
      style={[
        stylize('row'),
        highlighted && stylize('highlightedRow'),
        { opacity, transform: [{ translateY }, { rotate: rowTilt() }] },
      ]}
    >
      <Touchable activeOpacity={0.85} onPress={() => onPress(id)}>
        <DiagonalImage itemHeight={height} uri={getLocalImageUrl(imageUrl)} shade={shade}>
          <Card instance={instance} deviceCoordinates={deviceCoordinates} />
        </DiagonalImage>
      </Touchable>
      <View style={stylize('marks')}>
        {!published && <NotPublishedIcon grouped={grouped} />}
        {!grouped && <StarIcon name={name} starred={starred} onPress={() => starInstance(id, !starred)} />}
      </View>
    </Animated.View>
  );
});
