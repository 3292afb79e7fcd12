import { useEffect, useLayoutEffect } from 'react';
import type { Navigator } from '@/core/navigation/Navigator';
import { useAppStore } from '@/core/state/hooks';
import { resetAllLevels, setSelectedItem } from '../state/seatActions';
import { selectSubmittedRoute } from '../state/seatSelectors';

/** The pickers begin with the guest's seat, also where the map comes late; what isn't saved goes with the page. */
export function useSeatChoice(navigator: Navigator, hasMap: boolean) {
  const { getState, dispatch } = useAppStore();

  useLayoutEffect(() => {
    if (hasMap) selectSubmittedRoute(getState()).forEach((value, at) => dispatch(setSelectedItem(at, value)));
  }, [hasMap, getState, dispatch]);

  useEffect(
    () => () => {
      // The page goes only after its transition: a quick guest has opened the next one by then.
      const reopened = navigator.getCurrentRoutes().some(({ title }) => title === 'SeatSelectPage');
      if (!reopened) dispatch(resetAllLevels());
    },
    [navigator, dispatch],
  );
}
