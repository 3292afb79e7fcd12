import { useEffect, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Platform, View, type LayoutChangeEvent, type LayoutRectangle } from 'react-native';
import { texts } from '@/core/texts/texts';
import type { Size } from '@/platform/windowSize/contract';
import { cardMotion } from './cardMotion';
import { getFlipCardLayoutStyle } from './fitCard';
import { ScratchArea, type ScratchProps } from './ScratchArea';
import { stylize } from './turntableStyles';

type TurntableProps = ScratchProps & {
  /** A face fills the card with `flex: 1`. */
  frontSide: ReactNode;
  /** Without one the card doesn't turn. */
  backSide?: ReactNode;
  /** The front lies under a cover until `isScratched`. Meanwhile the card neither tilts nor turns. */
  isScratchFrontSide?: boolean;
  isScratched?: boolean;
  /** Gets the area that the card is fitted into. */
  onLayout?: (area: LayoutRectangle) => void;
};

/** By then the faces have their pictures, and a cover is drawn. */
const APPEARANCE_DELAY = 500;

/** A card in the middle of the room that it is given. It tilts under the finger; a sideways swipe turns it over. */
export function Turntable({
  frontSide,
  backSide,
  isScratchFrontSide = false,
  isScratched = false,
  onLayout,
  ...scratch
}: TurntableProps) {
  const [area, setArea] = useState<Size>();
  const [hasAppeared, setAppeared] = useState(false);
  const [isFlipped, setFlipped] = useState(false);
  const isCovered = isScratchFrontSide && !isScratched;
  const hasBack = Boolean(backSide) && !isCovered;

  const canTurn = useRef(hasBack);
  const [motion] = useState(() => cardMotion({ canTurn: () => canTurn.current, onTurned: setFlipped }));
  useLayoutEffect(() => {
    canTurn.current = hasBack;
    // A card may lose its back while that is up.
    if (hasBack) return motion.reset;
  }, [hasBack, motion]);

  const isMeasured = Boolean(area);
  useEffect(() => {
    if (!isMeasured) return;
    const timer = setTimeout(() => setAppeared(true), APPEARANCE_DELAY);
    return () => clearTimeout(timer);
  }, [isMeasured]);

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    onLayout?.(layout);
    if (layout.width && layout.height) setArea({ width: layout.width, height: layout.height });
  };

  const placement = area && getFlipCardLayoutStyle(area);
  const face = [stylize('turntableView'), placement];
  return (
    <View
      testID="turntable"
      style={[stylize('turntable'), !hasAppeared && stylize('unseen')]}
      onLayout={measure}
    >
      <Animated.View style={[face, motion.front]} aria-hidden={isFlipped}>
        <View style={stylize('fullSize')} aria-hidden={isCovered}>
          {frontSide}
        </View>
        {isCovered && placement && <ScratchArea size={placement} canErase={hasAppeared} {...scratch} />}
      </Animated.View>
      {hasBack && (
        <Animated.View style={[face, motion.back]} aria-hidden={!isFlipped}>
          {backSide}
        </Animated.View>
      )}
      {!isCovered && (
        <View
          testID="turntableTouch"
          style={[stylize('turntableContainer'), placement]}
          {...motion.panHandlers}
          {...(hasBack && withoutFinger(motion.turn))}
        />
      )}
    </View>
  );
}

const turningKeys: Record<string, 1 | -1> = { ArrowLeft: -1, ArrowRight: 1, Enter: 1, ' ': 1 };

/** Keys and screen readers turn the card too. */
const withoutFinger = (turn: (direction: 1 | -1) => void) => ({
  accessible: true,
  role: 'button' as const,
  'aria-label': texts.turnCard,
  ...(Platform.OS === 'web'
    ? { onKeyDown: ({ key }: { key: string }) => turningKeys[key] && turn(turningKeys[key]) }
    : { accessibilityActions: [{ name: 'activate' }], onAccessibilityAction: () => turn(1) }),
});
