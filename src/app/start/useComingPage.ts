import { useEffect } from 'react';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useStoreChange } from '@/core/state/useStoreChange';
import { comingPage, setComingPage } from '../navigation/routeStack';

/** Gives the function that has a route's page drawn while the launch picture is still leaving. */
export function useComingPage(launch: ScreenProps) {
  // Until it is opened it doesn't follow the store, and what it took for its first values would be old.
  useStoreChange(
    state => state,
    () => {
      const coming = comingPage.get();
      if (coming && isOnTop(launch)) setComingPage(coming.route);
    },
  );
  useEffect(() => () => setComingPage(null), []);
  return setComingPage;
}
