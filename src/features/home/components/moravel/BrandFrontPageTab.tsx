import { ScrollView, View } from 'react-native';
import type { HighlightRecord } from '@/api/records';
import type { Navigator } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { useCouponPresses } from '@/features/coupons/hooks/useCouponPresses';
import { targetsOf } from '@/features/dataSource/state/highlights';
import { selectHighlights } from '@/features/dataSource/state/mainSelectors';
import { CouponHighlight } from './CouponHighlight';
import { HighlightBlock } from './HighlightBlock';
import { HorizontalCardList } from './HorizontalCardList';
import { stylize, stylizeConst } from './moravelStyles';
import { NewsHighlight } from './NewsHighlight';
import { StampCardHighlight } from './StampCardHighlight';

const LISTS = {
  stampCards: { itemType: 'stampcard' },
  coupons: { itemType: 'coupon' },
  news: { itemType: 'news' },
} as const satisfies Record<string, { itemType: HighlightRecord['type'] }>;

/** The highlighted stamp cards and coupons in a row each, and the news below them. */
export function BrandFrontPageTab({ navigator }: { navigator: Navigator }) {
  const highlights = useAppSelector(selectHighlights);
  const stampCards = targetsOf(highlights, LISTS.stampCards.itemType);
  const coupons = targetsOf(highlights, LISTS.coupons.itemType);
  const news = targetsOf(highlights, LISTS.news.itemType);
  const { open, activate } = useCouponPresses();
  const imageHeight = stylizeConst<number>('HEIGHT_HORIZONTAL_LIST_IMAGE') ?? 0;

  return (
    <ScrollView contentContainerStyle={stylize('frontPage')}>
      {stampCards.length > 0 && (
        <HighlightBlock label={texts.stampCards} onShowAll={() => navigator.push(routeTo('StampCardsPage'))}>
          <HorizontalCardList
            items={stampCards}
            renderItem={card => (
              <StampCardHighlight
                stampCard={card}
                imageHeight={imageHeight}
                openDetails={({ id }) => navigator.push(routeTo('StampCardDetailsPage', { stampCardId: id }))}
              />
            )}
          />
        </HighlightBlock>
      )}
      {coupons.length > 0 && (
        <HighlightBlock
          label={texts.benefitsPageTabName}
          onShowAll={() => navigator.push(routeTo('CouponsPage'))}
        >
          <HorizontalCardList
            items={coupons}
            renderItem={(coupon, index) => (
              <CouponHighlight
                coupon={coupon}
                index={index}
                totalCount={coupons.length}
                onPress={open}
                activate={activate}
              />
            )}
          />
        </HighlightBlock>
      )}
      {news.length > 0 && (
        <HighlightBlock label={texts.newsListTitle}>
          <View style={stylize('list')}>
            {news.map(item => (
              <NewsHighlight
                key={item.id}
                news={item}
                imageHeight={imageHeight}
                openNewsDetails={highlight => navigator.push(routeTo('ZefNewsDetailsPage', { highlight }))}
              />
            ))}
          </View>
        </HighlightBlock>
      )}
    </ScrollView>
  );
}
