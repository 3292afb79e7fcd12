import { useEffect, useEffectEvent, type RefObject } from 'react';
import type { ScrollView } from 'react-native';
import type { SnapInput } from './SnapInput';

/** A hand that clicks moves less than this. */
const slack = 6;
const steps: Record<string, number> = { ArrowUp: -1, ArrowLeft: -1, ArrowDown: 1, ArrowRight: 1 };

export function useSnapInput(scroller: RefObject<ScrollView | null>, input: SnapInput) {
  const latest = useEffectEvent(() => input);
  const { horizontal } = input;

  useEffect(() => {
    const element: HTMLElement | undefined = scroller.current?.getScrollableNode();
    const frame = element?.parentElement;
    if (!element || !frame) return;
    const offset = horizontal ? 'scrollLeft' : 'scrollTop';
    const along = (event: PointerEvent) => (horizontal ? event.clientX : event.clientY);
    const listening = new AbortController();
    const { signal } = listening;
    let drag: { from: number; offset: number; moving: boolean } | undefined;
    let wheeledAt = -Infinity;

    const onDown = (event: PointerEvent) => {
      if (event.pointerType !== 'mouse' || event.button !== 0) return;
      drag = { from: along(event), offset: element[offset], moving: false };
    };
    const onMove = (event: PointerEvent) => {
      if (!drag || (!drag.moving && Math.abs(along(event) - drag.from) < slack)) return;
      if (!drag.moving) latest().hold();
      drag.moving = true;
      element[offset] = drag.offset - (along(event) - drag.from);
    };
    const onUp = (event: PointerEvent) => {
      const ended = drag;
      drag = undefined;
      if (!ended?.moving) return;
      // The press that dragged isn't a click on what lies under it.
      const noClick = (click: Event) => click.stopPropagation();
      window.addEventListener('click', noClick, { capture: true, once: true });
      setTimeout(() => window.removeEventListener('click', noClick, { capture: true }));
      latest().release(Math.sign(ended.from - along(event)));
    };
    const onKey = (event: KeyboardEvent) => {
      const by = steps[event.key];
      if (!by) return;
      event.preventDefault();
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
    element.addEventListener('pointerdown', onDown, { signal });
    element.addEventListener('dragstart', event => event.preventDefault(), { signal });
    element.addEventListener('wheel', onWheel, { signal, passive: true });
    element.addEventListener('touchstart', () => latest().hold(), { signal, passive: true });
    element.addEventListener('touchend', () => latest().release(), { signal });
    element.addEventListener('touchcancel', () => latest().release(), { signal });
    frame.addEventListener('keydown', onKey, { signal });
    window.addEventListener('pointermove', onMove, { signal });
    window.addEventListener('pointerup', onUp, { signal });
    return () => listening.abort();
  }, [scroller, horizontal]);
}
