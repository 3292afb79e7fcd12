import { FlatList, View } from 'react-native';
import { config } from '@/core/config/config';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { openingOnce } from '@/core/navigation/openingOnce';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { nextPageIsValid } from '@/core/state/outcomes/requestStatus';
import { texts } from '@/core/texts/texts';
import { EmptyListView } from '@/features/catalogue/components/EmptyListView';
import { RefreshControl } from '@/platform/RefreshControl/RefreshControl';
import { refreshColorsOf } from '@/theme/refreshColorsOf';
import { StampCardListItem } from '../components/StampCardListItem';
import { rowHeight, stylize, stylizeConst } from '../components/stampCardsListStyles';
import { getAllStampCards, getStampCardsPage } from '../state/stampCardsActions';
import * as selectors from '../state/stampCardsSelectors';

export function StampCardsPage(screen: ScreenProps<'StampCardsPage'>) {
  const dispatch = useAppDispatch();
  const cards = useAppSelector(selectors.selectStampCards);
  const hasFailed = useAppSelector(selectors.selectStampCardsError);
  const isRefreshing = useAppSelector(selectors.selectStampCardsRefreshing);
  const isPageLoading = useAppSelector(selectors.selectStampCardsPageLoading);
  const page = useAppSelector(selectors.selectStampCardsPage);
  const pageCount = useAppSelector(selectors.selectStampCardsPageCount);

  const refresh = () => void dispatch(config.pagination ? getStampCardsPage(0) : getAllStampCards());
  const loadNext = () => {
    if (config.pagination && nextPageIsValid(page, pageCount) && !isPageLoading)
      dispatch(getStampCardsPage(page + 1));
  };
  const open = (stampCardId: string) =>
    openingOnce(screen).push(routeTo('StampCardDetailsPage', { stampCardId }));

  return (
    <View style={stylize('page')}>
      {cards.length === 0 || hasFailed ? (
        <EmptyListView
          errorText={texts.noStampCardsError}
          iconLabel={texts.refreshButton}
          onIconPress={refresh}
        />
      ) : (
        <FlatList
          data={cards}
          renderItem={({ item }) => <StampCardListItem card={item} onPress={() => open(item.id)} />}
          getItemLayout={(_, index) => ({ index, length: rowHeight(), offset: index * rowHeight() })}
          ListFooterComponent={page < pageCount ? <View style={stylize('bottomLoader')} /> : undefined}
          onEndReached={loadNext}
          onEndReachedThreshold={1}
          refreshControl={
            <RefreshControl
              refreshing={isRefreshing || isPageLoading}
              onRefresh={refresh}
              {...refreshColorsOf(stylizeConst)}
            />
          }
        />
      )}
    </View>
  );
}
