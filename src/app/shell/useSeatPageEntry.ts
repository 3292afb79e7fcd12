import { useEffect } from 'react';
import { _navPages } from '@/core/navigation/_navPages';
import { useAppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { resetAllLevels, setSelectedItem } from '@/features/seats/state/seatActions';
import { selectSubmittedRoute } from '@/features/seats/state/seatSelectors';

/** The seat page always begins with the guest's seat, or empty; only a scanned seat is there before it. */
export function useSeatPageEntry() {
  const { getState, dispatch } = useAppStore();
  useEffect(() => {
    _navPages.SeatSelectPage.onEnter = before => {
      if (before?.title === 'SeatScannerPage') return;
      const seat = selectSubmittedRoute(getState());
      if (!seat.length) dispatch(resetAllLevels());
      seat.forEach((value, level) =>
        dispatch(setSelectedItem(level, value === texts.chooseText ? null : value)),
      );
    };
  }, [getState, dispatch]);
}
