import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { selectCurrentEvent } from '@/features/dataSource/state/mainSelectors';
import { loadOpeningGoal } from '../state/matchdayActions';

/** Gives the press of an error page's icon. */
export function useReloadContest() {
  const dispatch = useAppDispatch();
  const event = useAppSelector(selectCurrentEvent);
  return () => event && dispatch(loadOpeningGoal(event.id));
}
