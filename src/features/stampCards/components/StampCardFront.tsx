import { View } from 'react-native';
import type { StampCardRecord } from '@/api/records';
import { Text } from '@/ui/Text';
import { countText } from '../rules/countText';
import { StampCardPicture } from './StampCardPicture';
import { stylize } from './stampCardStyles';
import { StampsGrid } from './StampsGrid';

export function StampCardFront({ card }: { card: StampCardRecord }) {
  return (
    <View style={stylize('front')}>
      <StampCardPicture card={card} style={stylize('head')}>
        <View style={stylize('headContent')}>
          <Text style={stylize('count')}>{countText(card)}</Text>
          <View>
            <Text role="heading" numberOfLines={2} style={stylize('name')}>
              {card.name}
            </Text>
            <Text numberOfLines={2} style={stylize('description')}>
              {card.shortDescription}
            </Text>
          </View>
        </View>
      </StampCardPicture>
      <View style={stylize('stamps')}>
        <StampsGrid stamps={card.stampCount ?? 0} maxStamps={card.maxCount ?? 0} />
      </View>
    </View>
  );
}
