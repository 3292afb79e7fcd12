import type { NewsRecord } from '@/api/records';
import { Text } from '@/ui/Text';
import { HighlightPicture } from './HighlightPicture';
import { stylize } from './moravelStyles';

type NewsHighlightProps = {
  news: NewsRecord;
  imageHeight: number;
  openNewsDetails: (news: NewsRecord) => void;
};

export function NewsHighlight({ news, imageHeight, openNewsDetails }: NewsHighlightProps) {
  return (
    <HighlightPicture imageUrl={news.imageUrl} height={imageHeight} onPress={() => openNewsDetails(news)}>
      <Text numberOfLines={2} style={stylize('itemTitle')}>
        {news.title}
      </Text>
      <Text numberOfLines={3} style={stylize('itemDescription')}>
        {news.shortDescription}
      </Text>
    </HighlightPicture>
  );
}
