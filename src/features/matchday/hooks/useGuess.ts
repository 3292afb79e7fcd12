import { useEffect, useEffectEvent, useState } from 'react';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { selectRoute } from '@/core/navigation/routerReducer';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { selectCurrentEvent } from '@/features/dataSource/state/mainSelectors';
import { showAlert } from '@/platform/alert/alert';
import { toast } from '@/platform/toast/toast';
import { returnToPreview } from '../navigation/returnToPreview';
import { setPlayer } from '../state/matchdayActions';
import {
  selectGoalPlayers,
  selectGuess,
  selectOpeningGoalLoading,
  selectSetPlayerError,
  selectSetPlayerLoading,
} from '../state/matchdaySelectors';
import { useHasStarted } from './useHasStarted';

/** The guess that is being made on the contest page: its values, its saving, and the page's end. */
export function useGuess(screen: ScreenProps<'OpeningGoal'>) {
  const { getState, dispatch } = useAppStore();
  const event = useAppSelector(selectCurrentEvent);
  const saved = useAppSelector(selectGuess);
  const [minutes, setMinutes] = useState(saved?.minutes ?? 0);
  const [seconds, setSeconds] = useState(saved?.seconds ?? 0);
  const [playerId, setPlayerId] = useState(saved?.playerId);
  const [done, setDone] = useState(false);
  const isOver = useHasStarted(event?.startTime ?? 0) || done;

  useStoreChange(selectOpeningGoalLoading, loading => {
    if (loading) return;
    const guess = selectGuess(getState());
    setMinutes(guess?.minutes ?? 0);
    setSeconds(guess?.seconds ?? 0);
    setPlayerId(guess?.playerId);
  });

  useStoreChange(selectSetPlayerLoading, saving => {
    // A load for another event ends the saving too, without an outcome.
    if (saving || isOver || selectOpeningGoalLoading(getState())) return;
    if (selectSetPlayerError(getState()))
      return void showAlert(texts.setPlayerErrorTitle, texts.setPlayerErrorText);
    toast.show(texts.goalSettingsSaved, { length: 'LONG' });
    setDone(true);
  });

  // Any other page on top, such as an order's, is left alone: this one closes when the guest comes back.
  const isSeen = useAppSelector(state => {
    const focused = selectRoute(state);
    return focused === screen.route || focused?.title === 'PlayersSlider';
  });
  const leave = useEffectEvent(() => returnToPreview(screen));
  useEffect(() => {
    if (isOver && isSeen) leave();
  }, [isOver, isSeen]);

  const isComplete = (minutes > 0 || seconds > 0) && !!playerId;
  const save = () => {
    if (done || selectSetPlayerLoading(getState())) return;
    if (!event?.startTime || event.startTime <= Date.now()) {
      toast.show(texts.eventStartedErrorText, { length: 'LONG' });
      setDone(true);
    } else if (isComplete) {
      const teamId = selectGoalPlayers(getState()).find(({ id }) => id === playerId)?.teamId;
      dispatch(setPlayer(event.id, { teamId: teamId ?? undefined, playerId, minutes, seconds }));
    } else showAlert(texts.dateOrPlayerNotSelectedTitle, texts.dateOrPlayerNotSelectedText);
  };

  return { time: { minutes, seconds, setMinutes, setSeconds }, playerId, setPlayerId, isComplete, save };
}
