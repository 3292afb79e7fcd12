import { useEffect, useRef, type RefObject } from 'react';
import type { ScrollView } from 'react-native';

export interface MouseSwipe {
  enabled: boolean;
  /** Of a page. */
  width: number;
  onSwipe(page: number): void;
}

const typing = 'input, textarea, select, [contenteditable=true]';
/** A hand that clicks moves less than this. */
const slack = 8;

/** Lets a mouse drag the pages, and the left and right keys turn them. */
export function useMouseSwipe(scroller: RefObject<ScrollView | null>, swipe: MouseSwipe) {
  const latest = useRef(swipe);
  useEffect(() => {
    latest.current = swipe;
  });

  useEffect(() => {
    const element = scroller.current as unknown as HTMLElement;
    let drag: { x: number; scrollLeft: number; moving: boolean } | undefined;
    const isTyping = ({ target }: Event) => target instanceof Element && target.closest(typing) !== null;
    const pageAt = (left: number) => left / latest.current.width;

    const onDown = (event: PointerEvent) => {
      if (event.pointerType !== 'mouse' || event.button !== 0 || !latest.current.enabled || isTyping(event))
        return;
      drag = { x: event.clientX, scrollLeft: element.scrollLeft, moving: false };
    };
    const onMove = (event: PointerEvent) => {
      if (!drag) return;
      const moved = event.clientX - drag.x;
      if (!drag.moving && Math.abs(moved) < slack) return;
      drag.moving = true;
      // Neither snapping pages nor selected text while the mouse drags.
      Object.assign(element.style, { scrollSnapType: 'none', userSelect: 'none' });
      getSelection()?.removeAllRanges();
      element.scrollLeft = drag.scrollLeft - moved;
    };
    const onUp = (event: PointerEvent) => {
      if (!drag?.moving) return void (drag = undefined);
      const moved = event.clientX - drag.x;
      const from = Math.round(pageAt(drag.scrollLeft));
      drag = undefined;
      // The press that dragged isn't a click on what lies under it.
      const noClick = (click: Event) => click.stopPropagation();
      window.addEventListener('click', noClick, { capture: true, once: true });
      setTimeout(() => window.removeEventListener('click', noClick, { capture: true }));
      latest.current.onSwipe(Math.abs(moved) > latest.current.width / 6 ? from - Math.sign(moved) : from);
      setTimeout(() => Object.assign(element.style, { scrollSnapType: '', userSelect: '' }), 500);
    };
    const onKey = (event: KeyboardEvent) => {
      const step = { ArrowLeft: -1, ArrowRight: 1 }[event.key];
      if (!step || !latest.current.enabled || isTyping(event)) return;
      event.preventDefault();
      latest.current.onSwipe(Math.round(pageAt(element.scrollLeft)) + step);
    };
    const noDrag = (event: Event) => event.preventDefault();

    element.addEventListener('pointerdown', onDown);
    element.addEventListener('dragstart', noDrag);
    element.addEventListener('keydown', onKey);
    window.addEventListener('pointermove', onMove);
    window.addEventListener('pointerup', onUp);
    return () => {
      element.removeEventListener('pointerdown', onDown);
      element.removeEventListener('dragstart', noDrag);
      element.removeEventListener('keydown', onKey);
      window.removeEventListener('pointermove', onMove);
      window.removeEventListener('pointerup', onUp);
    };
  }, [scroller]);
}
