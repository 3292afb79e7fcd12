import { useEffect, useRef } from 'react';
import { DOUBLE_TAP, type UseSecondTap } from './contract';

export const useSecondTap: UseSecondTap = (area, front) => {
  const since = useRef(0);
  useEffect(() => void (since.current = performance.now()), [front]);

  useEffect(() => {
    const element = area.current as unknown as HTMLElement;
    const isEarly = (time: number) => time < since.current + DOUBLE_TAP;
    let touchedAt = 0;

    // The browser would click on what lies under the finger by now.
    const onTouchEnd = (event: TouchEvent) => {
      if (event.cancelable && isEarly(touchedAt)) event.preventDefault();
    };
    const onTouchStart = ({ timeStamp, target }: TouchEvent) => {
      touchedAt = timeStamp;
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
    element.addEventListener('touchstart', onTouchStart, { ...options, passive: true });
    element.addEventListener('click', onClick, options);
    return () => listening.abort();
  }, [area]);

  return {};
};
