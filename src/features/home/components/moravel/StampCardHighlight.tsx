import type { StampCardRecord } from '@/api/records';
import { useAppSelector } from '@/core/state/hooks';
import { countText } from '@/features/stampCards/rules/countText';
import { findStampCard } from '@/features/stampCards/state/stampCardsSelectors';
import { Text } from '@/ui/Text';
import { HighlightPicture } from './HighlightPicture';
import { stylize } from './moravelStyles';

type StampCardHighlightProps = {
  stampCard: StampCardRecord;
  imageHeight: number;
  openDetails: (stampCard: StampCardRecord) => void;
};

export function StampCardHighlight({ stampCard, imageHeight, openDetails }: StampCardHighlightProps) {
  // As its own page shows it: the list of cards may have been loaded anew since.
  const card = useAppSelector(state => findStampCard(state, stampCard.id)) ?? stampCard;
  return (
    <HighlightPicture imageUrl={card.imageUrl} height={imageHeight} onPress={() => openDetails(card)}>
      <Text numberOfLines={1} style={stylize('itemCount')}>
        {countText(card)}
      </Text>
      <Text numberOfLines={1} style={stylize('itemTitle')}>
        {card.name}
      </Text>
      <Text numberOfLines={1} style={stylize('itemDescription')}>
        {card.shortDescription}
      </Text>
    </HighlightPicture>
  );
}
