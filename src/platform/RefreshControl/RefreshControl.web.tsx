import { cloneElement, useEffect, useRef, useState, type CSSProperties, type ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { appFacts } from '../appFacts';
import { systemLook } from '../systemLook';
import type { RefreshControlProps } from './contract';

/** How far the disc must be pulled; the further the finger goes, the less the disc follows. */
const enough = 56;
const furthest = 130;

/** The scroll view wraps itself into its refresh control, and both get the scroll view's style. */
type Wrapping = { children?: ReactElement<{ style?: StyleProp<ViewStyle> }>; style?: StyleProp<ViewStyle> };

const placing =
  /^(margin|flex(Grow|Shrink|Basis)?$|alignSelf|position|inset|top|right|bottom|left|(min|max)?(width|height)|zIndex)/i;

/** What places the list in the page belongs to the control; inside, the list fills it. */
function splitStyle(style: StyleProp<ViewStyle>): { outside: ViewStyle; inside: ViewStyle } {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  return {
    outside: Object.fromEntries(entries.filter(([key]) => placing.test(key))),
    inside: { ...Object.fromEntries(entries.filter(([key]) => !placing.test(key))), flex: 1 },
  };
}

export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  colors,
  tintColor,
  progressBackgroundColor,
  progressViewOffset = 0,
  children,
  style,
}: RefreshControlProps & Wrapping) {
  const box = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  const latest = useRef({ refreshing, onRefresh, enabled });
  useEffect(() => {
    latest.current = { refreshing, onRefresh, enabled };
  });

  useEffect(() => {
    const scroller = (box.current as unknown as HTMLElement).lastElementChild as HTMLElement;
    return followPull(scroller, {
      canPull: () => latest.current.enabled && !latest.current.refreshing,
      onPull: setPulled,
      onRelease: far => far && latest.current.onRefresh?.(),
    });
  }, []);

  const { outside, inside } = splitStyle(style);
  const color = String(colors?.[0] ?? tintColor ?? systemLook.text);
  const discStyle = {
    '--refresh-color': color,
    '--refresh-surface': String(progressBackgroundColor ?? systemLook.surface),
    top: progressViewOffset + 12,
    transform: pulled ? `translateY(${pulled}px) rotate(${pulled * 3}deg)` : undefined,
  } as CSSProperties;

  return (
    <View ref={box} style={[outside, styles.box]}>
      <style href="refresh-control" precedence="low">
        {css}
      </style>
      <button
        type="button"
        className="refresh-control"
        aria-label={appFacts.text('refreshButton')}
        aria-busy={refreshing}
        data-shown={refreshing || pulled > 0}
        disabled={!enabled || refreshing}
        style={discStyle}
        onClick={() => onRefresh?.()}
      >
        <svg viewBox="0 0 24 24" width="20" height="20" aria-hidden>
          <path d="M12 5V1L7 6l5 5V7a5 5 0 1 1-5 5H5a7 7 0 1 0 7-7z" />
        </svg>
      </button>
      {children && cloneElement(children, { style: inside })}
    </View>
  );
}

interface PullListener {
  canPull(): boolean;
  onPull(distance: number): void;
  onRelease(farEnough: boolean): void;
}

/** Pulling works by touch or by turning the wheel back, and only from the top of the list. */
function followPull(scroller: HTMLElement, { canPull, onPull, onRelease }: PullListener) {
  scroller.style.overscrollBehaviorY = 'contain';
  let from: { x: number; y: number } | undefined;
  let distance = 0;

  const pullTo = (next: number) => {
    if (next !== distance) onPull((distance = next));
  };
  const pullDown = (down: number) => pullTo(Math.max(0, (down * furthest) / (down + furthest)));
  const release = (mayRefresh: boolean) => {
    const far = mayRefresh && distance > enough;
    pullTo(0);
    onRelease(far);
  };
  const onStart = ({ touches }: TouchEvent) => {
    const touch = touches[0];
    from =
      touch && touches.length === 1 && scroller.scrollTop <= 0 && canPull()
        ? { x: touch.clientX, y: touch.clientY }
        : undefined;
  };
  const onMove = (event: TouchEvent) => {
    const touch = event.touches[0];
    if (!from || !touch) return;
    const down = touch.clientY - from.y;
    const aside = Math.abs(touch.clientX - from.x);
    // A swipe to the side belongs to a pager or a row, a move up to the list.
    if (!distance && (down < 0 || aside > Math.abs(down))) {
      if (aside + Math.abs(down) > 4) from = undefined;
      return;
    }
    if (event.cancelable) event.preventDefault();
    pullDown(down);
  };
  const onEnd = (event: TouchEvent) => {
    from = undefined;
    release(event.type === 'touchend');
  };

  // A turn that began further down only brings the list to its top.
  let turn: { fromTop: boolean; back: number; end: ReturnType<typeof setTimeout> } | undefined;
  const onWheel = ({ deltaY }: WheelEvent) => {
    clearTimeout(turn?.end);
    const { fromTop, back } = turn ?? {
      fromTop: deltaY < 0 && scroller.scrollTop <= 0 && canPull(),
      back: 0,
    };
    const end = setTimeout(() => {
      turn = undefined;
      if (fromTop) release(true);
    }, 250);
    turn = { fromTop, back: Math.max(0, back - deltaY), end };
    // One notch may only have been meant to reach the top.
    if (fromTop) pullDown(turn.back / 2);
  };

  scroller.addEventListener('touchstart', onStart, { passive: true });
  scroller.addEventListener('touchmove', onMove, { passive: false });
  scroller.addEventListener('touchend', onEnd);
  scroller.addEventListener('touchcancel', onEnd);
  scroller.addEventListener('wheel', onWheel, { passive: true });
  return () => {
    clearTimeout(turn?.end);
    scroller.removeEventListener('touchstart', onStart);
    scroller.removeEventListener('touchmove', onMove);
    scroller.removeEventListener('touchend', onEnd);
    scroller.removeEventListener('touchcancel', onEnd);
    scroller.removeEventListener('wheel', onWheel);
  };
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });

/* One disc for all: it comes down with the pull, turns while the list loads, and is a button for keyboards and screen
   readers. At rest it is unseen, as there is no place on a page full of cards where it would cover none. */
const css = `
.refresh-control {
  position: absolute; z-index: 1; left: 50%; width: 36px; height: 36px; margin: 0 0 0 -18px; padding: 8px;
  border: 0; border-radius: 18px; background: var(--refresh-surface);
  box-shadow: 0 2px 8px rgba(0, 0, 0, 0.3);
  fill: var(--refresh-color); opacity: 0; pointer-events: none; cursor: pointer; transition: opacity 0.15s;
}
.refresh-control[data-shown=true], .refresh-control:focus-visible { opacity: 1; }
.refresh-control[aria-busy=true] svg { animation: refresh-control 0.9s linear infinite; }
@keyframes refresh-control { to { transform: rotate(360deg); } }
`;
