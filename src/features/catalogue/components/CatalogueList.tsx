import { useCallback, useEffect } from 'react';
import { View, type ListRenderItem } from 'react-native';
import { config } from '@/core/config/config';
import { selectRoute } from '@/core/navigation/routerReducer';
import { selectCoordinates } from '@/core/session/selectors';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { AnimatedFlatList } from '@/platform/AnimatedFlatList/AnimatedFlatList';
import { placeOf, rowsOnScreen } from '../hooks/rowMotion';
import { useFiltersBarMotion } from '../hooks/useFiltersBarMotion';
import { useListPages } from '../hooks/useListPages';
import { useRowMotion } from '../hooks/useRowMotion';
import type { ListedRecord } from '../rules/ListedRecord';
import { selectHasFilters, type ListSource } from '../state/ListSource';
import { EventListItem } from './cards/EventListItem';
import { EmptyListView } from './EmptyListView';
import { rowHeight, stylize, stylizeConst } from './eventsPageStyles';
import { FiltersBar } from './filters/FiltersBar';
import { filterContainerHeight } from './filters/filterStyles';
import { FreeSpaceInList } from './FreeSpaceInList';
import { ListRefreshControl } from './ListRefreshControl';

type CatalogueListProps<Item extends ListedRecord> = {
  source: ListSource<Item>;
  /** Says that there is nothing, when no filter is the reason. */
  emptyText: string;
  /** How long the rows wait before they come in. */
  appearDelay?: number;
  /** How long the rows part before the page of one of them is opened. */
  openingTime: number;
  /** Opens the page of a row. Whoever goes back from it calls `onReturn` first. */
  open: (item: Item, onReturn: () => void) => void;
  /** Whether a pressed row may be opened. `reload` loads the list anew. */
  canOpen?: (item: Item, reload: () => void) => boolean;
  /** A menu button lies over the upper left corner. */
  besideMenu?: boolean;
};

/** Large picture rows with filters and stars, loaded page by page: the events or the venues. */
export function CatalogueList<Item extends ListedRecord>({
  source,
  emptyText,
  appearDelay = 0,
  openingTime,
  open,
  canOpen,
  besideMenu,
}: CatalogueListProps<Item>) {
  const { getState, dispatch } = useAppStore();
  const items = useAppSelector(source.selectItems);
  const hasList = useAppSelector(
    state => source.selectItems(state).length > 0 || source.selectLoading(state),
  );
  const filters = useAppSelector(source.selectFilters);
  const hasFilters = useAppSelector(state => selectHasFilters(state, source));
  const filtersBy = useAppSelector(source.selectFiltersBy);
  const isFiltered = useAppSelector(source.selectQuery) !== '';
  const hasPages = useAppSelector(state => source.selectPage(state) < source.selectPageCount(state));
  const deviceCoordinates = useAppSelector(selectCoordinates);

  const { scroller, reload, nextPages } = useListPages(source);
  const { values: motion, openedIndex, isParting, part, join } = useRowMotion(appearDelay, openingTime);
  const bar = useFiltersBarMotion(filterContainerHeight(), nextPages.onScroll);
  // Without rows nothing could scroll the bar back.
  useEffect(() => {
    if (!hasList) bar.show();
  }, [hasList, bar]);

  const onPress = useCallback(
    (id: string) => {
      const listed = source.selectItems(getState());
      const index = listed.findIndex(item => item.id === id);
      const item = listed[index];
      if (!item || canOpen?.(item, reload) === false) return;
      part(index, () =>
        open(item, () => {
          join();
          bar.show();
        }),
      );
    },
    [source, getState, canOpen, open, reload, part, join, bar],
  );

  const starInstance = useCallback(
    (id: string, starred: boolean) => dispatch(source.star(id, starred)),
    [source, dispatch],
  );

  const renderItem: ListRenderItem<ListedRecord> = useCallback(
    ({ item, index }) => (
      <EventListItem
        instance={item}
        instanceIndex={index}
        deviceCoordinates={deviceCoordinates}
        place={placeOf(index, openedIndex)}
        motion={motion}
        onPress={onPress}
        starInstance={starInstance}
      />
    ),
    [deviceCoordinates, openedIndex, motion, onPress, starInstance],
  );

  useStoreChange(selectRoute, route => {
    const isShown = route?.title === config.UI_CONFIG.StartPage.id;
    // The guest is back, or went elsewhere before the page was opened.
    if (isShown !== isParting()) join();
  });

  const setFilterBy = (filterType: string, values: string[]) =>
    dispatch(source.setFilterBy(filterType, values));
  const inset = hasFilters ? filterContainerHeight() : 0;

  return (
    <View style={stylize('page')}>
      {hasFilters && (
        <FiltersBar
          filters={filters}
          filtersBy={filtersBy}
          setFilterBy={setFilterBy}
          translateY={bar.translateY}
          besideMenu={besideMenu}
        />
      )}
      {hasList ? (
        <AnimatedFlatList<ListedRecord>
          ref={scroller}
          data={items}
          keyExtractor={keyOf}
          renderItem={renderItem}
          getItemLayout={layoutOf}
          contentContainerStyle={{ paddingTop: inset }}
          ListFooterComponent={hasPages ? FreeSpaceInList : null}
          initialNumToRender={rowsOnScreen()}
          maxToRenderPerBatch={2}
          windowSize={5}
          // A tilted row is still seen when its own frame has left the list.
          removeClippedSubviews={!config.UI_CONFIG.DiagonalImages.enabled}
          scrollEventThrottle={16}
          {...nextPages}
          onScroll={bar.onScroll}
          refreshControl={
            <ListRefreshControl selectLoading={source.selectLoading} onRefresh={reload} offset={inset} />
          }
        />
      ) : isFiltered ? (
        <EmptyListView
          errorText={texts.noDataByFilters}
          iconLabel={texts.clearFilterButton}
          icon={{
            lib: stylizeConst('ICON_CLEAR_FILTER_LIBRARY'),
            name: stylizeConst('ICON_CLEAR_FILTER_NAME'),
            size: stylizeConst('ICON_CLEAR_FILTER_SIZE'),
          }}
          onIconPress={() => filters.forEach(({ id }) => setFilterBy(id, []))}
        />
      ) : (
        <EmptyListView errorText={emptyText} iconLabel={texts.refreshButton} onIconPress={reload} />
      )}
    </View>
  );
}

const keyOf = ({ id }: ListedRecord) => id;
const layoutOf = (_: unknown, index: number) => ({ index, length: rowHeight(), offset: rowHeight() * index });
