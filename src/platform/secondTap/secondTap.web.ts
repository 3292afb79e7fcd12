import { useEffect } from 'react';
import { DOUBLE_TAP, type UseSecondTap } from './contract';

/** Browsers take a finger that has moved further for a swipe. */
const TAP_DISTANCE = 15;

/** When something else has come to the front. */
let since = 0;
export const noteNewFront = () => void (since = performance.now());

export const useSecondTap: UseSecondTap = (area, front) => {
  useEffect(() => noteNewFront(), [front]);

  useEffect(() => {
    const element = area.current as unknown as HTMLElement;
    const isEarly = (time: number) => time < since + DOUBLE_TAP;
    let touched = { time: 0, x: 0, y: 0 };

    // The browser would click on what lies under the finger by now. A swipe goes on: it may not have begun to scroll yet.
    const onTouchEnd = (event: TouchEvent) => {
      const { clientX, clientY } = event.changedTouches[0]!;
      const isTap = Math.hypot(clientX - touched.x, clientY - touched.y) < TAP_DISTANCE;
      if (event.cancelable && isTap && isEarly(touched.time)) event.preventDefault();
    };
    const onTouchStart = ({ timeStamp, target, changedTouches }: TouchEvent) => {
      const { clientX, clientY } = changedTouches[0]!;
      touched = { time: timeStamp, x: clientX, y: clientY };
      // Nobody else hears of the end when the page that was touched has gone by then.
      target!.addEventListener('touchend', onTouchEnd as EventListener, { once: true });
    };
    // The mouse can be on its way to another button, so its clicks are counted.
    const onClick = (event: MouseEvent) => {
      if (event.detail <= 1 || !isEarly(event.timeStamp)) return;
      event.stopPropagation();
      event.preventDefault();
    };

    const listening = new AbortController();
    const options = { capture: true, signal: listening.signal };
    // Windows lie outside the area, and can go from under a finger as well.
    document.addEventListener('touchstart', onTouchStart, { ...options, passive: true });
    element.addEventListener('click', onClick, options);
    return () => listening.abort();
  }, [area]);

  return {};
};
