/*
 * Lists the stamp cards and opens the details of the one that is pressed. Cards, flags and page
 * numbers come from the state; the page itself only dispatches requests. With pagination on, a
 * refresh asks for the first page and useNextPages supplies the list's props for the later ones;
 * otherwise a refresh loads the whole list.
 */
import { FlatList, View } from 'react-native';
import { config } from '@/core/config/config';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { openingOnce } from '@/core/navigation/openingOnce';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { useNextPages, type PagedSource } from '@/core/state/outcomes/useNextPages';
import { texts } from '@/core/texts/texts';
import { EmptyListView } from '@/features/catalogue/components/EmptyListView';
import { RefreshControl } from '@/platform/RefreshControl/RefreshControl';
import { refreshColorsOf } from '@/theme/refreshColorsOf';
import { StampCardListItem } from '../components/StampCardListItem';
import { rowHeight, stylize, stylizeConst } from '../components/stampCardsListStyles';
import { getAllStampCards, getStampCardsPage } from '../state/stampCardsActions';
import * as selectors from '../state/stampCardsSelectors';

/**
 * Tells the shared paging hook where this list keeps its items and counters. As a module constant
 * it is the same object on each render.
 */
const pages: PagedSource = {
  selectItems: selectors.selectStampCards,
  selectPage: selectors.selectStampCardsPage,
  selectPageCount: selectors.selectStampCardsPageCount,
  selectLoading: selectors.selectStampCardsPageLoading,
  loadPage: getStampCardsPage,
};

export function StampCardsPage(screen: ScreenProps<'StampCardsPage'>) {
  const dispatch = useAppDispatch();
  const cards = useAppSelector(selectors.selectStampCards);
  // An error hides cards that are still held: the empty view, whose button refreshes, takes the
  // place of the list.
  const hasFailed = useAppSelector(selectors.selectStampCardsError);
  const isRefreshing = useAppSelector(selectors.selectStampCardsRefreshing);
  const isPageLoading = useAppSelector(selectors.selectStampCardsPageLoading);
  const page = useAppSelector(selectors.selectStampCardsPage);
  const pageCount = useAppSelector(selectors.selectStampCardsPageCount);

  // Pages count from 0, so this starts the paged list over. The same function serves the pull
  // gesture and the empty view's button.
  const refresh = () => void dispatch(config.pagination ? getStampCardsPage(0) : getAllStampCards());
  const nextPages = useNextPages(pages);
  const open = (stampCardId: string) =>
    openingOnce(screen).push(routeTo('StampCardDetailsPage', { stampCardId }));

  // getItemLayout lets the list place rows without measuring them, which holds only while each row
  // is exactly rowHeight() high: at 240, the row with index 3 starts at 720. A separator or header
  // would have to be added to the offset. The footer is left out for a whole list, whose page
  // count is 0.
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
          scrollEventThrottle={16}
          {...nextPages}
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
