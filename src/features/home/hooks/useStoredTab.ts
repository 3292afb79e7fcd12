import { useCallback, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { selectStartPageTab, setStartPageTab } from '@/core/navigation/uiReducer';
import { useAppStore } from '@/core/state/hooks';
import type { PagerHandle } from '@/platform/Pager/contract';

/**
 * Ties a start page's pager to the stored tab. Other pages store tabs of the four-tab page whatever the brand, so
 * the stored one may be none of this page's: it then opens on its first.
 */
export function useStoredTab(tabCount: number) {
  const { getState, dispatch } = useAppStore();
  const pager = useRef<PagerHandle>(null);
  const hasTab = (tab: number) => tab >= 0 && tab < tabCount;
  const [firstPage] = useState(() => {
    const stored = selectStartPageTab(getState());
    return hasTab(stored) ? stored : 0;
  });

  const setPage = useCallback(
    (page: number) => {
      pager.current?.setPage(page);
      // On iOS the tab follows the pager.
      if (Platform.OS !== 'ios') dispatch(setStartPageTab(page));
    },
    [dispatch],
  );

  const onPageSelected = (page: number) => {
    if (page !== selectStartPageTab(getState())) dispatch(setStartPageTab(page));
  };

  return { pager, firstPage, hasTab, setPage, onPageSelected };
}
