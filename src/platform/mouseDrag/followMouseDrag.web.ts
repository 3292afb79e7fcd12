export interface MouseDrag {
  horizontal: boolean;
  /** A finger drags in the same way, so that the list doesn't fly on after it. */
  fingerToo?: boolean;
  /** Takes the listeners away. */
  signal: AbortSignal;
  /** Whether this press may become a drag. Default: any. */
  mayBegin?(press: PointerEvent): boolean;
  /** The mouse has moved further than a click would. */
  onBegin?(): void;
  /** `pulled`: how far towards the list's end. `from`: where the list stood at the press. */
  onEnd?(pulled: number, from: number): void;
}

/** A hand that clicks moves less than this. */
const slack = 8;

/** Of elements that lie in each other, the innermost one that takes a press has it alone. */
const taken = new WeakSet<Event>();

/** Lets a mouse drag a scrolling element, as a finger does by itself. */
export function followMouseDrag(
  element: HTMLElement,
  { horizontal, fingerToo = false, signal, mayBegin = () => true, onBegin, onEnd }: MouseDrag,
) {
  const offset = horizontal ? 'scrollLeft' : 'scrollTop';
  const along = (event: PointerEvent) => (horizontal ? event.clientX : event.clientY);
  const across = (event: PointerEvent) => (horizontal ? event.clientY : event.clientX);
  let drag: { press: PointerEvent; from: number; pulled?: number } | undefined;

  const onDown = (event: PointerEvent) => {
    const counts = event.isPrimary && (fingerToo || event.pointerType === 'mouse');
    if (!counts || event.button !== 0 || taken.has(event) || !mayBegin(event)) return;
    taken.add(event);
    drag = { press: event, from: element[offset] };
  };
  const onMove = (event: PointerEvent) => {
    if (!drag || !event.isPrimary) return;
    const pulled = along(drag.press) - along(event);
    if (drag.pulled === undefined) {
      if (Math.abs(pulled) < slack) return;
      // A finger that moves more the other way scrolls the page.
      const other = Math.abs(across(drag.press) - across(event));
      if (event.pointerType === 'touch' && other > Math.abs(pulled)) return;
      onBegin?.();
    }
    drag.pulled = pulled;
    getSelection()?.removeAllRanges();
    element[offset] = drag.from + pulled;
  };
  const onUp = (event: PointerEvent) => {
    if (!event.isPrimary) return;
    const ended = drag;
    drag = undefined;
    if (ended?.pulled === undefined) return;
    // The press that dragged isn't a click on what lies under it.
    const noClick = (click: Event) => click.stopPropagation();
    window.addEventListener('click', noClick, { capture: true, once: true });
    setTimeout(() => window.removeEventListener('click', noClick, { capture: true }));
    onEnd?.(ended.pulled, ended.from);
  };

  // After a brisk swipe the browser would throw the list on by itself. Nothing moves, but the next tap only stops that.
  const onTouchMove = (event: TouchEvent) => {
    if (drag?.pulled !== undefined && event.cancelable) event.preventDefault();
  };

  if (fingerToo) {
    element.style.touchAction = `${horizontal ? 'pan-y' : 'pan-x'} pinch-zoom`;
    element.addEventListener('touchmove', onTouchMove, { signal, passive: false });
  }
  element.addEventListener('pointerdown', onDown, { signal });
  // The mouse would carry a picture away instead.
  element.addEventListener('dragstart', event => event.preventDefault(), { signal });
  window.addEventListener('pointermove', onMove, { signal });
  window.addEventListener('pointerup', onUp, { signal });
  window.addEventListener('pointercancel', onUp, { signal });
}
