/*
 * Draws the theme's marker icon on a map and keeps it bouncing. An interval sets one scale value
 * to 1.5 and lets it fall back to 1, without drawing the component again.
 */
import { useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useInterval } from '@/core/helpers/time/useInterval';
import { useHasFocus } from '@/core/navigation/useHasFocus';
import { texts } from '@/core/texts/texts';
import { nativeDriver } from '@/ui/animationDriver';
import { Icon } from '@/ui/icons/Icon';
import { stylize, stylizeConst } from './shopInfoStyles';

/**
 * Serves as both the interval and the length of a bounce, so one ends about when the next begins.
 */
const BOUNCE = 1000;

/** Bounces on a point of its parent, given as shares of that one's width and height. */
export function MapMarker({ x, y }: { x: number; y: number }) {
  const [scale] = useState(() => new Animated.Value(1));
  const bounce = () => {
    // Setting the value also stops a bounce that is still running, so a late one can't pull
    // against the new.
    scale.setValue(1.5);
    Animated.timing(scale, { toValue: 1, duration: BOUNCE, easing: Easing.bounce, ...nativeDriver }).start();
  };
  useInterval(bounce, BOUNCE, useHasFocus());

  // An x of 0.25 and a y of 0.5 give 25% and 50%; the margins in mapMarker then bring the icon's
  // foot there.
  return (
    <Animated.View
      role="img"
      aria-label={texts.shopMapMarker}
      style={[stylize('mapMarker'), { left: `${100 * x}%`, top: `${100 * y}%`, transform: [{ scale }] }]}
    >
      <Icon
        lib={stylizeConst('MAP_MARKER_ICON_LIB')}
        name={stylizeConst('MAP_MARKER_ICON_NAME')}
        size={stylizeConst('MAP_MARKER_ICON_SYZE')}
        color={stylizeConst('MAP_MARKER_ICON_COLOR')}
      />
    </Animated.View>
  );
}
