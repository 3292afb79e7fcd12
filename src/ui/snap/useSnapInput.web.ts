import { useEffect, useEffectEvent, type RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { followMouseDrag } from '@/platform/mouseDrag/followMouseDrag.web';
import type { SnapInput } from './SnapInput';

const steps: Record<string, number> = { ArrowUp: -1, ArrowLeft: -1, ArrowDown: 1, ArrowRight: 1 };

export function useSnapInput(scroller: RefObject<ScrollView | null>, input: SnapInput) {
  const latest = useEffectEvent(() => input);
  const { horizontal } = input;

  useEffect(() => {
    const element: HTMLElement | undefined = scroller.current?.getScrollableNode();
    const frame = element?.parentElement;
    if (!element || !frame) return;
    const listening = new AbortController();
    const { signal } = listening;
    let wheeledAt = -Infinity;

    const onKey = (event: KeyboardEvent) => {
      const by = steps[event.key];
      if (!by) return;
      event.preventDefault();
      // A card that was clicked has the focus, and would take it along when it is no longer drawn.
      frame.querySelector<HTMLElement>('[role=slider]')?.focus({ preventScroll: true });
      latest().step(by);
    };
    const onWheel = (event: WheelEvent) => {
      if (!horizontal || Math.abs(event.deltaX) >= Math.abs(event.deltaY)) return latest().interrupt();
      // Most mice have no wheel for sideways.
      if (event.timeStamp - wheeledAt < 200) return;
      wheeledAt = event.timeStamp;
      latest().step(Math.sign(event.deltaY));
    };

    // At its ends the list doesn't pass the move on to the page.
    Object.assign(element.style, { overscrollBehavior: 'contain', userSelect: 'none' });
    element.tabIndex = -1;
    followMouseDrag(element, {
      horizontal,
      fingerToo: horizontal,
      signal,
      onBegin: () => latest().hold(),
      onEnd: pulled => latest().release(pulled),
    });
    element.addEventListener('wheel', onWheel, { signal, passive: true });
    // A wheel spins on after the finger, which the browser does better.
    if (!horizontal) {
      element.addEventListener('touchstart', () => latest().hold(), { signal, passive: true });
      element.addEventListener('touchend', () => latest().release(), { signal });
      element.addEventListener('touchcancel', () => latest().release(), { signal });
    }
    frame.addEventListener('keydown', onKey, { signal });
    return () => listening.abort();
  }, [scroller, horizontal]);
}
