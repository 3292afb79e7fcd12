import { useCallback, useRef } from 'react';
import type { FlatList } from 'react-native';
import { config } from '@/core/config/config';
import { useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import type { ListSource } from '../state/ListSource';

/** Loads a list: anew, also whenever its filters change, or its next page. */
export function useListPages<Item>(source: ListSource<Item>) {
  const { getState, dispatch } = useAppStore();
  const scroller = useRef<FlatList>(null);

  const load = useCallback(
    (page: number) => {
      const state = getState();
      if (source.selectLoading(state)) return;
      const query = source.selectQuery(state);
      dispatch(config.pagination ? source.loadPage(page, query) : source.loadAll(query));
    },
    [source, getState, dispatch],
  );

  const reload = useCallback(() => {
    scroller.current?.scrollToOffset({ offset: 0, animated: false });
    load(0);
  }, [load]);

  const loadNext = useCallback(() => {
    const state = getState();
    const next = source.selectPage(state) + 1;
    if (config.pagination && next < source.selectPageCount(state)) load(next);
  }, [source, getState, load]);

  useStoreChange(source.selectQuery, reload);

  return { scroller, reload, loadNext };
}
