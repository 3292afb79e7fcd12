import { useEffect, useReducer } from 'react';
import { useInterval } from '@/core/helpers/useInterval';
import { appState } from '@/platform/appState/appState';

/**
 * The milliseconds until `end`, anew every second. They are read from the clock, never counted down: timers stand
 * still while the app is in the background.
 */
export function useTimeLeft(end: number | null | undefined) {
  const [, drawAnew] = useReducer((count: number) => count + 1, 0);
  const timeLeft = end ? Math.max(0, end - Date.now()) : 0;
  const isRunning = timeLeft > 0;
  useInterval(drawAnew, 1000, isRunning && end);
  useEffect(() => (isRunning ? appState.onChange(() => drawAnew()) : undefined), [isRunning]);
  return timeLeft;
}
