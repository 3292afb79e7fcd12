import { useEffect, useEffectEvent } from 'react';
import type { Navigator } from '@/core/navigation/Navigator';
import { setStartPageRouteByPn } from '@/core/navigation/setStartPageRouteByPn';
import { useAppStore } from '@/core/state/hooks';
import { selectStartPageRoute } from '@/features/notifications/state/pushNotificationReducer';

const WAITING_PAGE_DELAY = 1000;

/** A page that a tapped push message asked for during the start opens once the guest has seen where it lies. */
export function useWaitingPushRoute(navigator: Navigator) {
  const { getState, dispatch } = useAppStore();

  const open = useEffectEvent(() => {
    const route = selectStartPageRoute(getState());
    if (!route) return;
    dispatch(setStartPageRouteByPn(null));
    navigator.push({ ...route });
  });
  useEffect(() => {
    const timer = setTimeout(() => open(), WAITING_PAGE_DELAY);
    return () => clearTimeout(timer);
  }, []);
}
