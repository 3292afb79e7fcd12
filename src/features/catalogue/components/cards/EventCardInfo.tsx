import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { IconLibs } from '@/ui/icons/IconLibs';
import { Text } from '@/ui/Text';
import type { ListedRecord } from '../../rules/ListedRecord';
import { stylize, stylizeConst } from '../eventsPageStyles';

type EventCardInfoProps = {
  instance: ListedRecord;
  /** "2.4km", or nothing. */
  distance: string;
  /** When it is, or where. */
  text: string | undefined;
  /** Stands behind the text. */
  badge?: ReactNode;
};

/** The texts of a card: the name, what it is, its venue with the distance, and a last line. */
export function EventCardInfo({ instance, distance, text, badge }: EventCardInfoProps) {
  const { name, shortDescription, venue, published } = instance;
  return (
    <View style={[stylize('card'), !published && stylize('cardBesideTwoMarks')]}>
      <Text numberOfLines={2} style={stylize('title')}>
        {name}
      </Text>
      {shortDescription ? (
        <Text numberOfLines={2} style={stylize('description')}>
          {shortDescription}
        </Text>
      ) : null}
      {venue?.name || distance ? (
        <View style={stylize('line')}>
          {venue?.name ? (
            <Text numberOfLines={1} style={stylize('content')}>
              {venue.name}
            </Text>
          ) : null}
          {distance ? (
            <>
              <Icon
                lib={IconLibs.FontAwesomeIcon}
                name="map-marker"
                size={stylizeConst('SIZE_MAP_DISTANCE_ICON')}
                color={stylizeConst('COLOR_MAP_DISTANCE_ICON')}
                style={stylize('distanceIcon')}
              />
              <Text style={stylize('distance')}>{distance}</Text>
            </>
          ) : null}
        </View>
      ) : null}
      {text || badge ? (
        <View style={stylize('line')}>
          {text ? (
            <Text numberOfLines={1} style={stylize('content')}>
              {text}
            </Text>
          ) : null}
          {badge}
        </View>
      ) : null}
    </View>
  );
}
