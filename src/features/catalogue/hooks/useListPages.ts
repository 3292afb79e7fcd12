import { useCallback, useRef } from 'react';
import type { FlatList } from 'react-native';
import { config } from '@/core/config/config';
import { useAppStore } from '@/core/state/hooks';
import { useNextPages } from '@/core/state/outcomes/useNextPages';
import { useStoreChange } from '@/core/state/useStoreChange';
import type { ListSource } from '../state/ListSource';

/** Loads a list: anew, also whenever its filters change, or its next page as it is scrolled. */
export function useListPages<Item>(source: ListSource<Item>) {
  const { getState, dispatch } = useAppStore();
  const scroller = useRef<FlatList>(null);

  const reload = useCallback(() => {
    scroller.current?.scrollToOffset({ offset: 0, animated: false });
    const state = getState();
    if (source.selectLoading(state)) return;
    const query = source.selectQuery(state);
    dispatch(config.pagination ? source.loadPage(0, query) : source.loadAll(query));
  }, [source, getState, dispatch]);

  const nextPages = useNextPages({
    ...source,
    loadPage: page => source.loadPage(page, source.selectQuery(getState())),
  });

  useStoreChange(source.selectQuery, reload);

  return { scroller, reload, nextPages };
}
