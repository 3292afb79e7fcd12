import { useEffect, useRef, type RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { followMouseDrag } from '../mouseDrag/followMouseDrag.web';

export interface MouseSwipe {
  enabled: boolean;
  /** Of a page. */
  width: number;
  onSwipe(page: number): void;
}

const typing = 'input, textarea, select, [contenteditable=true]';

/** Lets a mouse drag the pages, and the left and right keys turn them. */
export function useMouseSwipe(scroller: RefObject<ScrollView | null>, swipe: MouseSwipe) {
  const latest = useRef(swipe);
  useEffect(() => {
    latest.current = swipe;
  });

  useEffect(() => {
    const element = scroller.current as unknown as HTMLElement;
    const listening = new AbortController();
    const { signal } = listening;
    let snapAgain: ReturnType<typeof setTimeout> | undefined;
    const isTyping = ({ target }: Event) => target instanceof Element && target.closest(typing) !== null;
    const pageAt = (left: number) => left / latest.current.width;

    followMouseDrag(element, {
      horizontal: true,
      signal,
      mayBegin: press => latest.current.enabled && !isTyping(press),
      onBegin() {
        clearTimeout(snapAgain);
        // Neither snapping pages nor selected text while the mouse drags.
        Object.assign(element.style, { scrollSnapType: 'none', userSelect: 'none' });
      },
      onEnd(pulled, from) {
        const turned = Math.abs(pulled) > latest.current.width / 6 ? Math.sign(pulled) : 0;
        latest.current.onSwipe(Math.round(pageAt(from)) + turned);
        snapAgain = setTimeout(
          () => Object.assign(element.style, { scrollSnapType: '', userSelect: '' }),
          500,
        );
      },
    });

    const onKey = (event: KeyboardEvent) => {
      const step = { ArrowLeft: -1, ArrowRight: 1 }[event.key];
      if (!step || !latest.current.enabled || isTyping(event)) return;
      event.preventDefault();
      latest.current.onSwipe(Math.round(pageAt(element.scrollLeft)) + step);
    };
    // Pages of pictures have nothing of their own that the Tab key could stop at.
    element.tabIndex = 0;
    element.addEventListener('keydown', onKey, { signal });
    return () => listening.abort();
  }, [scroller]);
}
