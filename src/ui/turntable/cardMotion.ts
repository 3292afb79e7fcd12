import { Animated, Easing, PanResponder, Platform } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { nativeDriver } from '../animationDriver';
import { SwipeGesture } from './SwipeGesture';
import { stylizeConst } from './turntableStyles';

/** How far the card leans, in turns, with the finger at the window's edge. */
const movementCoefficient = 0.02;
const HALF_TURN = 0.5;
const TURN_TIME = 400;
const PAUSE_AFTER_TURN = 300;
const TILT_RETURN_TIME = 100;
const LEAN_RETURN_TIME = 500;
const PERSPECTIVE = 800;

/** 1 at the window's left or upper edge, -1 at the other one. */
const interpolateMoveGesture = (position: number, size: number) => 1 - (2 * position) / size;

/** How a card tilts and turns. The finger sets animated values only: nothing is drawn anew until a turn has ended. */
export function cardMotion(card: { canTurn: () => boolean; onTurned: (isFlipped: boolean) => void }) {
  /** Of the front, in turns; the back is half a turn further. */
  const rotation = new Animated.Value(0);
  const finger = { x: new Animated.Value(0), y: new Animated.Value(0) };
  let rest = 0;
  let isTurning = false;
  let pause: ReturnType<typeof setTimeout> | undefined;

  function settle(duration: number, easing: (time: number) => number, onEnd?: Animated.EndCallback) {
    for (const value of [finger.x, finger.y]) {
      Animated.timing(value, { toValue: 0, duration: TILT_RETURN_TIME, ...nativeDriver }).start();
    }
    Animated.timing(rotation, { toValue: rest, duration, easing, ...nativeDriver }).start(onEnd);
  }

  function springBack() {
    if (!isTurning) settle(LEAN_RETURN_TIME, Easing.inOut(Easing.ease));
  }

  /** 1: to the right. */
  function turn(direction: 1 | -1) {
    if (isTurning || !card.canTurn()) return springBack();
    isTurning = true;
    rest += direction * HALF_TURN;
    settle(TURN_TIME, Easing.out(Easing.ease), ({ finished }) => {
      if (!finished) return;
      card.onTurned(!Number.isInteger(rest));
      pause = setTimeout(() => (isTurning = false), PAUSE_AFTER_TURN);
    });
  }

  /** The front up and at rest, with nothing pending. */
  function reset() {
    clearTimeout(pause);
    [rotation, finger.x, finger.y].forEach(value => value.setValue(0));
    rest = 0;
    isTurning = false;
    card.onTurned(false);
  }

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    onShouldBlockNativeResponder: () => false,
    onPanResponderMove(_, { moveX, moveY }) {
      if (isTurning) return;
      const { width, height } = windowSize.get();
      const across = interpolateMoveGesture(moveX, width);
      rotation.setValue(rest - movementCoefficient * across);
      finger.x.setValue(across);
      finger.y.setValue(interpolateMoveGesture(moveY, height));
    },
    onPanResponderRelease(_, state) {
      const { isSwipeLeft, isSwipeRight } = SwipeGesture(state);
      if (isSwipeLeft || isSwipeRight) turn(isSwipeRight ? 1 : -1);
      else springBack();
    },
    onPanResponderTerminate: springBack,
  });

  return {
    panHandlers,
    turn,
    reset,
    front: faceStyle(rotation, finger),
    back: faceStyle(Animated.add(rotation, HALF_TURN), finger),
  };
}

function faceStyle(
  rotation: Animated.AnimatedInterpolation<number>,
  finger: Record<'x' | 'y', Animated.Value>,
) {
  const tilt = stylizeConst<number>(Platform.OS === 'ios' ? 'ROTATE_MAX_IOS' : 'ROTATE_MAX_ANDROID') ?? 0;
  const shift = stylizeConst<number>('TRANSLATE_MAX') ?? 0;
  const within = (value: Animated.Value, outputRange: number[] | string[]) =>
    value.interpolate({ inputRange: [-1, 1], outputRange, extrapolate: 'clamp' });
  return {
    transform: [
      // Browsers heed it only at the head.
      { perspective: PERSPECTIVE },
      { rotateY: rotation.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] }) },
      { rotateX: within(finger.y, [`${-tilt}deg`, `${tilt}deg`]) },
      { translateX: within(finger.x, [-shift, shift]) },
      { translateY: within(finger.y, [-shift, shift]) },
    ],
    // Android can't be trusted to hide a face that is turned away.
    ...(Platform.OS === 'android' && {
      opacity: Animated.modulo(rotation, 1).interpolate({
        inputRange: [0, 0.25, 0.275, 0.725, 0.75, 1],
        outputRange: [1, 1, 0, 0, 1, 1],
      }),
    }),
  };
}
