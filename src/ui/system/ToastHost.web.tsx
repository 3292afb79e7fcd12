import { useLayoutEffect, useRef } from 'react';
import { toastList } from '@/platform/toast/toastList';
import { useWatched } from '@/platform/watched';
import { ToastList } from './ToastList';

/** The place of the toasts, once in the app's root. */
export function ToastHost() {
  const element = useRef<HTMLDivElement>(null);
  const toasts = useWatched(toastList);

  useLayoutEffect(() => {
    const layer = element.current;
    // Browsers from before 2024 have no popovers: there the toasts lie over the page, but not over alerts.
    if (!layer?.showPopover) return;
    // What was opened last lies on top, so a new toast opens the layer anew.
    if (layer.matches(':popover-open')) layer.hidePopover();
    if (toasts.length > 0) layer.showPopover();
  }, [toasts]);

  return (
    <div ref={element} popover="manual" style={layerStyle}>
      <ToastList />
    </div>
  );
}

const layerStyle = {
  position: 'fixed',
  inset: 0,
  width: '100%',
  height: '100%',
  margin: 0,
  padding: 0,
  border: 0,
  background: 'none',
  pointerEvents: 'none',
  zIndex: 10_000,
} as const;
