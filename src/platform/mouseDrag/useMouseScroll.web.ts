import { useEffect, type RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { followMouseDrag } from './followMouseDrag.web';

/** Lets a mouse drag a sideways row. One that fits leaves the drag to what it lies in. */
export function useMouseScroll(row: RefObject<ScrollView | null>) {
  useEffect(() => {
    const element: HTMLElement | undefined = row.current?.getScrollableNode();
    if (!element) return;
    const listening = new AbortController();
    const mayBegin = () => element.scrollWidth > element.clientWidth;
    followMouseDrag(element, { horizontal: true, signal: listening.signal, mayBegin });
    return () => listening.abort();
  }, [row]);
}
