import { useEffect, useEffectEvent } from 'react';
import { connectivity } from './connectivity';

/** Calls `react` each time that the phone comes online again. */
export function useBackOnline(react: () => void) {
  const onReturn = useEffectEvent(react);
  useEffect(() => {
    let wasConnected = true;
    return connectivity.onChange(({ isConnected }) => {
      if (isConnected && !wasConnected) onReturn();
      wasConnected = isConnected;
    });
  }, []);
}
