import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';
import type { Navigator } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import {
  reloadApp,
  selectPageBlockerShadowVisible,
  selectStartPageTab,
  setStartPageTab,
} from '@/core/navigation/uiReducer';
import { useAppStore } from '@/core/state/hooks';
import { backButton } from '@/platform/backButton/backButton';
import { goBack } from './goBack';

/** The phone's back key, and Back in a browser. An open drawer is closed first. */
export function useBackKey(navigator: Navigator | null, closeOpenDrawer: (() => void) | null) {
  const store = useAppStore();

  const onBack = useEffectEvent(() => {
    const state = store.getState();
    if (selectPageBlockerShadowVisible(state)) return true;
    if (closeOpenDrawer) {
      closeOpenDrawer();
      return true;
    }
    // The page in front, also while its transition runs.
    const route = navigator?.getCurrentRoutes().at(-1);
    const onStartTab = route?.title === 'ZefStartPage' && selectStartPageTab(state) > 0;
    if (route && navigator && (onStartTab || route.index !== 0 || navigator.getCurrentRoutes().length > 1)) {
      if (onStartTab) store.dispatch(setStartPageTab(0));
      else goBack(route, navigator, state);
      return true;
    }
    // A browser may stay on the page, which then still needs its session.
    if (Platform.OS !== 'web') {
      store.dispatch(reloadApp());
      // The phone only puts the app into the background: whoever comes back finds it starting anew.
      navigator?.resetTo(routeTo('LoadingPage'));
    }
    return false;
  });

  useEffect(() => backButton.onPress(() => onBack()), []);
}
