/*
 * Turns the movement of a touch into named flags, with distances as shares of the window and
 * speeds in pixels a millisecond. Up and left are negative. The long, fast and moving flags don't
 * look at the main direction, so a diagonal touch can set two of a kind.
 */
import type { PanResponderGestureState } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';

/** A share of the window. */
const LONG = 0.5;
/** Pixels a millisecond. */
const FAST = 1;
/**
 * Also pixels a millisecond.
 */
const MOVING = 0.2;

/** What a finished touch was. One that hasn't moved is horizontal, and has no direction. */
export function SwipeGesture<State extends Pick<PanResponderGestureState, 'dx' | 'dy' | 'vx' | 'vy'>>(
  state: State,
) {
  const { dx, dy, vx, vy } = state;
  const { width, height } = windowSize.get();
  const relativeGestureDistance = { x: dx / width, y: dy / height };
  const { x, y } = relativeGestureDistance;
  const isVertical = Math.abs(dy) > Math.abs(dx);
  // Callers negate up and left, so positive means the asked way. A drag over 0.6 of the window
  // counts at a final speed of -0.1, but not at -0.3, when the finger was going back.
  const isSimple = (way: number, speed: number) => (way > LONG || speed > FAST) && speed >= -MOVING;
  return {
    ...state,
    relativeGestureDistance,
    isVertical,
    isHorizontal: !isVertical,

    isSwipeUp: isVertical && dy < 0,
    isSwipeDown: isVertical && dy > 0,
    isSwipeLeft: !isVertical && dx < 0,
    isSwipeRight: !isVertical && dx > 0,

    isLongSwipeUp: y < -LONG,
    isLongSwipeDown: y > LONG,
    isLongSwipeLeft: x < -LONG,
    isLongSwipeRight: x > LONG,

    isFastSwipeUp: vy < -FAST,
    isFastSwipeDown: vy > FAST,
    isFastSwipeLeft: vx < -FAST,
    isFastSwipeRight: vx > FAST,

    isMovingUp: vy < -MOVING,
    isMovingDown: vy > MOVING,
    isMovingLeft: vx < -MOVING,
    isMovingRight: vx > MOVING,

    isSimpleSwipeUp: isSimple(-y, -vy),
    isSimpleSwipeDown: isSimple(y, vy),
    isSimpleSwipeLeft: isSimple(-x, -vx),
    isSimpleSwipeRight: isSimple(x, vx),
  };
}
