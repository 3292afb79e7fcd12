import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';
import type { PageFocus } from './contract';

const focusOn = (place?: HTMLElement | null) => place?.focus({ preventScroll: true });

export const returnFocus: PageFocus['returnFocus'] = place => {
  focusOn(place);
  if (document.activeElement === document.body)
    focusOn(document.querySelector<HTMLElement>('main:not([aria-hidden=true])'));
};

export const enterWindow: PageFocus['enterWindow'] = view => {
  const area = view as unknown as HTMLElement;
  for (const place of area.querySelectorAll<HTMLElement>('*')) {
    if (area.contains(document.activeElement)) return;
    focusOn(place);
  }
};

export const usePageFocus: PageFocus['usePageFocus'] = (isCovered, name) => {
  const ref = useRef<View>(null);
  const left = useRef<HTMLElement | null>(null);

  const takeFocus = useEffectEvent(() => {
    const page = ref.current as unknown as HTMLElement;
    // On a phone held sideways the window scrolls: a new page begins with its top.
    if (!left.current) window.scrollTo(0, 0);
    page.ariaLabel = name ?? page.querySelector('h1')?.textContent ?? null;
    // A field of the page may have it already, and the place that was left may have gone.
    for (const place of [left.current, page]) if (!page.contains(document.activeElement)) focusOn(place);
  });
  useEffect(() => {
    if (isCovered) left.current = document.activeElement as HTMLElement;
    else takeFocus();
  }, [isCovered]);

  return ref;
};
