/*
 * Draws one card of the list as a touchable picture with the stamp count above and the name and
 * short description below. It holds no state: the caller decides what a press does.
 */
import { View } from 'react-native';
import type { StampCardRecord } from '@/api/records';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { countText } from '../rules/countText';
import { StampCardPicture } from './StampCardPicture';
import { rowHeight, stylize } from './stampCardsListStyles';

/**
 * The picture's height comes from rowHeight, which the list also uses to compute offsets, so a row
 * must not grow with its texts.
 */
export function StampCardListItem({ card, onPress }: { card: StampCardRecord; onPress: () => void }) {
  return (
    <Touchable onPress={onPress}>
      <StampCardPicture card={card} style={{ height: rowHeight() }}>
        <View style={stylize('content')}>
          <Text style={stylize('count')}>{countText(card)}</Text>
          <View>
            <Text style={stylize('name')}>{card.name}</Text>
            <Text style={stylize('description')}>{card.shortDescription}</Text>
          </View>
        </View>
      </StampCardPicture>
    </Touchable>
  );
}
