import { useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { config } from '@/core/config/config';
import type { AppAction } from '../Actions';
import { useAppStore } from '../hooks';
import type { RootState } from '../RootState';
import { useStoreChange } from '../useStoreChange';
import { getNextPage, nextPageIsValid } from './requestStatus';

/** A list that comes page by page. */
export type PagedSource = {
  selectItems: (state: RootState) => readonly unknown[];
  /** The last page that was loaded, from 0. */
  selectPage: (state: RootState) => number;
  selectPageCount: (state: RootState) => number;
  selectLoading: (state: RootState) => boolean;
  loadPage: (page: number) => AppAction;
};

/** Events that follow each other faster, in milliseconds, are one scroll. */
const PAUSE = 200;

/**
 * Tells that less than so many screens of a list are left: once for each length of the list, and once for each new
 * scroll. A FlatList's own `onEndReached` knows only the length, so a page that has failed would be its last, and it
 * stays silent when the guest jumps to the end of rows that aren't drawn yet.
 */
function endWatch(screens: number, onEnd: () => void) {
  let seen = { offset: 0, height: 0, length: 0 };
  let toldAt = 0;
  let movedAt = 0;

  function look(change: Partial<typeof seen> = {}) {
    seen = { ...seen, ...change };
    const { offset, height, length } = seen;
    if (length - offset > (1 + screens) * height) toldAt = 0;
    else if (height && length !== toldAt) {
      toldAt = length;
      onEnd();
    }
  }

  function lookAgain() {
    toldAt = 0;
    look();
  }

  function move(change?: Partial<typeof seen>) {
    const now = Date.now();
    if (now - movedAt > PAUSE) toldAt = 0;
    movedAt = now;
    look(change);
  }
  const tug = () => move();

  return {
    lookAgain,
    listeners: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => look({ height: nativeEvent.layout.height }),
      onContentSizeChange: (_width: number, length: number) => look({ length }),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        move({ offset: nativeEvent.contentOffset.y, length: nativeEvent.contentSize.height }),
      // At its very end, or when it is short, a list doesn't move any more. Only browsers know of a wheel.
      onScrollBeginDrag: tug,
      onTouchEnd: tug,
      onWheel: tug,
    },
  };
}

/** What a list's scroll view needs, so that the next page is asked for in time, and again when that has failed. */
export function useNextPages(source: PagedSource, screens = 1) {
  const { getState, dispatch } = useAppStore();
  const [watch] = useState(() =>
    endWatch(screens, () => {
      const state = getState();
      const page = source.selectPage(state);
      if (
        config.pagination &&
        !source.selectLoading(state) &&
        nextPageIsValid(page, source.selectPageCount(state))
      )
        dispatch(source.loadPage(getNextPage(page)));
    }),
  );
  // A list that came anew, and as long as before, is laid out no more.
  useStoreChange(source.selectItems, (now, before) => now.length === before.length && watch.lookAgain());
  return watch.listeners;
}
