import { View } from 'react-native';
import type { HighlightRecord } from '@/api/records';
import { texts } from '@/core/texts/texts';
import { Text } from '@/ui/Text';
import { stylize } from './frontPageStyles';
import { HighlightRow } from './HighlightRow';

type HighlightsListProps = {
  highlights?: HighlightRecord[] | null;
  coordinates: string | null;
  openHighlight: (highlight: HighlightRecord) => void;
};

export function HighlightsList({ highlights, coordinates, openHighlight }: HighlightsListProps) {
  return (
    <View style={stylize('highlights')}>
      <Text role="heading" style={stylize('highlightsTitle')}>
        {texts.newsListTitle}
      </Text>
      {(Array.isArray(highlights) ? highlights : [])
        .filter(highlight => highlight?.target)
        .map(highlight => (
          <HighlightRow
            key={`${highlight.type} ${highlight.target.id}`}
            highlight={highlight}
            coordinates={coordinates}
            onPress={() => openHighlight(highlight)}
          />
        ))}
    </View>
  );
}
