import { useEffect, useRef } from 'react';
import { DOUBLE_TAP, type UseSecondTap } from './contract';

export const useSecondTap: UseSecondTap = (_, front) => {
  const since = useRef(0);
  useEffect(() => void (since.current = Date.now()), [front]);
  return { onStartShouldSetResponderCapture: () => Date.now() < since.current + DOUBLE_TAP };
};
