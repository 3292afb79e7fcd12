import { useEffect, useReducer } from 'react';
import { appState } from '@/platform/appState/appState';
import { useInterval } from './useInterval';

/**
 * The clock's time, drawn anew every `period` milliseconds while there is a `subject`. Timers stand still in the
 * background, so coming back draws anew too.
 */
export function useNow(period: number, subject: unknown = true) {
  const [, drawAnew] = useReducer((count: number) => count + 1, 0);
  const active = Boolean(subject);
  useInterval(drawAnew, period, subject);
  useEffect(() => (active ? appState.onChange(() => drawAnew()) : undefined), [active]);
  return Date.now();
}
