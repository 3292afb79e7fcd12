import { useEffect, useEffectEvent } from 'react';
import { edgeWidth, type UseEdgeSwipe } from './contract';

/** A shorter way may be a tap that slipped. */
const distance = 40;

const pointOf = (event: MouseEvent | TouchEvent) => ('touches' in event ? event.touches[0] : event);

/** A pager or a strip that can go back takes the drag itself. */
const scrollsBack = (event: Event) =>
  event.composedPath().some(target => target instanceof Element && target.scrollLeft > 0);

/** Touch events, not pointer events: those end as soon as the browser thinks of scrolling. */
export const useEdgeSwipe: UseEdgeSwipe = (area, onSwipe) => {
  const swipe = useEffectEvent(onSwipe);

  useEffect(() => {
    const element = area.current as unknown as HTMLElement;
    let from: { clientX: number; clientY: number } | undefined;

    const onStart = (event: MouseEvent | TouchEvent) => {
      const point = pointOf(event);
      const atEdge = point && point.clientX - element.getBoundingClientRect().left <= edgeWidth;
      from = atEdge && !scrollsBack(event) ? point : undefined;
    };
    const onMove = (event: MouseEvent | TouchEvent) => {
      const point = pointOf(event);
      if (!from || !point) return;
      const [across, down] = [point.clientX - from.clientX, Math.abs(point.clientY - from.clientY)];
      if (Math.max(across, down) < distance) return;
      from = undefined;
      if (across <= down) return;
      getSelection()?.removeAllRanges();
      swipe();
    };
    // The mouse would carry a picture away instead.
    const onDragStart = (event: Event) => from && event.preventDefault();

    const listening = new AbortController();
    const options = { capture: true, passive: true, signal: listening.signal };
    element.addEventListener('mousedown', onStart, options);
    element.addEventListener('touchstart', onStart, options);
    element.addEventListener('dragstart', onDragStart, { ...options, passive: false });
    window.addEventListener('mousemove', onMove, options);
    window.addEventListener('touchmove', onMove, options);
    window.addEventListener('mouseup', () => (from = undefined), options);
    window.addEventListener('touchend', () => (from = undefined), options);
    return () => listening.abort();
  }, [area]);
};
