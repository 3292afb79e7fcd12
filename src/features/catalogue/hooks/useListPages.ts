/*
 * Connects a list's screen with its source in the store. `reload` starts over from the top, by
 * hand or when the query changes, and `nextPages` continues from there.
 */
import { useCallback, useRef } from 'react';
import type { FlatList } from 'react-native';
import { useAppStore } from '@/core/state/hooks';
import { useNextPages } from '@/core/state/outcomes/useNextPages';
import { useStoreChange } from '@/core/state/useStoreChange';
import { loadAnew, type ListSource } from '../state/ListSource';

/** Loads a list: anew, also whenever its filters change, or its next page as it is scrolled. */
export function useListPages<Item>(source: ListSource<Item>) {
  const { getState, dispatch } = useAppStore();
  const scroller = useRef<FlatList>(null);

  const reload = useCallback(() => {
    // Jumps without animation, even if a load is already running and no new one is started.
    scroller.current?.scrollToOffset({ offset: 0, animated: false });
    const state = getState();
    if (!source.selectLoading(state)) dispatch(loadAnew(state, source));
  }, [source, getState, dispatch]);

  const nextPages = useNextPages({
    ...source,
    // Replaces the source's own `loadPage` and reads the query only when a page is loaded, so each
    // page follows the filters of that moment.
    loadPage: page => source.loadPage(page, source.selectQuery(getState())),
  });

  useStoreChange(source.selectQuery, reload);

  return { scroller, reload, nextPages };
}
