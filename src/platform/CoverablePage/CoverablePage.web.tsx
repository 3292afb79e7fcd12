import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { returnFocus } from '../pageFocus/pageFocus';
import type { CoverablePageProps } from './contract';

/** The Tab key stays out of a covered page; afterwards it goes on from where it was. */
export function CoverablePage({ covered, onEscape, children }: CoverablePageProps) {
  const page = useRef<View>(null);
  const escape = useEffectEvent(onEscape);

  useEffect(() => {
    if (!covered) return;
    const element = page.current as unknown as HTMLElement;
    const focused = document.activeElement as HTMLElement | null;
    const onKeyUp = ({ key }: KeyboardEvent) => {
      if (key === 'Escape') escape();
    };
    element.inert = true;
    restartTabOrder();
    window.addEventListener('keyup', onKeyUp);
    return () => {
      window.removeEventListener('keyup', onKeyUp);
      element.inert = false;
      returnFocus(focused);
    };
  }, [covered]);

  return (
    <View ref={page} style={{ flex: 1 }}>
      {children}
    </View>
  );
}

/** Tab would go on behind the covered page: what lies over it comes before it. */
function restartTabOrder() {
  document.body.tabIndex = -1;
  document.body.focus({ preventScroll: true });
  document.body.removeAttribute('tabindex');
}
