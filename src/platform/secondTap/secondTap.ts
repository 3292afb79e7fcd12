import { useEffect, useRef } from 'react';
import { DOUBLE_TAP, type UseSecondTap } from './contract';

export const useSecondTap: UseSecondTap = (_, front) => {
  const since = useRef(0);
  useEffect(() => void (since.current = Date.now()), [front]);
  // A phone whose clock is set back would take no press until it has caught up.
  return { onStartShouldSetResponderCapture: () => Math.abs(Date.now() - since.current) < DOUBLE_TAP };
};
