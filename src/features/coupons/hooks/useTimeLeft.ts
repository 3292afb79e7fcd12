import { useNow } from '@/core/helpers/time/useNow';

/** The milliseconds until `end`, anew every second. They are read from the clock, never counted down. */
export function useTimeLeft(end: number | null | undefined) {
  const isRunning = !!end && end > Date.now();
  const now = useNow(1000, isRunning && end);
  return isRunning ? Math.max(0, end - now) : 0;
}
