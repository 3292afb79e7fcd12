import { useEffect, useEffectEvent } from 'react';

/** Calls `tick` every `period` milliseconds, first after a whole one. It begins anew when `subject` changes. */
export function useInterval(tick: () => void, period: number, subject: unknown) {
  const onTick = useEffectEvent(tick);
  const active = Boolean(subject);
  useEffect(() => {
    if (!active) return;
    const timer = setInterval(() => onTick(), period);
    return () => clearInterval(timer);
  }, [active, subject, period]);
}
