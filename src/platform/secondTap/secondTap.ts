import { useEffect } from 'react';
import { DOUBLE_TAP, type UseSecondTap } from './contract';

/** When something else has come to the front. */
let since = 0;
export const noteNewFront = () => void (since = Date.now());

export const useSecondTap: UseSecondTap = (_, front) => {
  useEffect(() => noteNewFront(), [front]);
  return {
    onStartShouldSetResponderCapture(event) {
      // A phone whose clock is set back would take no press until it has caught up.
      const isEarly = Math.abs(Date.now() - since) < DOUBLE_TAP;
      // The press finds nobody. If the area took it, no list in it could scroll by this finger.
      if (isEarly) event.stopPropagation();
      return false;
    },
  };
};
