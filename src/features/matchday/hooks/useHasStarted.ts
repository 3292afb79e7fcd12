import { useEffect, useState } from 'react';
import { selectAppState } from '@/core/session/appSettingsReducer';
import { useAppSelector } from '@/core/state/hooks';

/** A longer timer would fire at once. */
const longestTimer = 2 ** 31 - 1;

/** Turns true at the start time. Timers stand still in the background, so coming back looks at the clock too. */
export function useHasStarted(startTime: number) {
  const appState = useAppSelector(selectAppState);
  const [started, setStarted] = useState(false);

  useEffect(() => {
    const wait = () => setTimeout(look, Math.max(0, Math.min(startTime - Date.now(), longestTimer)));
    function look() {
      if (Date.now() >= startTime) setStarted(true);
      else timer = wait();
    }
    let timer = wait();
    return () => clearTimeout(timer);
  }, [startTime, appState]);

  return started;
}
