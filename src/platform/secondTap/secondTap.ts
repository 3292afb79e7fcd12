import { useEffect } from 'react';
import { DOUBLE_TAP, type UseSecondTap } from './contract';

/** When something else has come to the front. */
let since = 0;
export const noteWindowGone = () => void (since = Date.now());

export const useSecondTap: UseSecondTap = (_, front) => {
  useEffect(() => void (since = Date.now()), [front]);
  // A phone whose clock is set back would take no press until it has caught up.
  return { onStartShouldSetResponderCapture: () => Math.abs(Date.now() - since) < DOUBLE_TAP };
};
