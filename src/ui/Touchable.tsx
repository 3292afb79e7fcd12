import type { ReactNode } from 'react';
import {
  Platform,
  Pressable,
  type ColorValue,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

export type TouchableProps = Omit<PressableProps, 'style' | 'children'> & {
  /** What shows while it is held: it dims, takes `pressColor`, lets that colour spread, or nothing. */
  feedback?: 'opacity' | 'highlight' | 'ripple' | 'none';
  pressColor?: ColorValue;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const canRipple = Platform.OS === 'android';

/** A box to press, by finger, mouse or key; a button to screen readers unless it is given another role. */
export function Touchable({
  feedback = 'opacity',
  pressColor,
  activeOpacity = 0.2,
  style,
  ...rest
}: TouchableProps) {
  const ripple = feedback === 'ripple' && pressColor ? { color: pressColor } : undefined;
  const held: Record<typeof feedback, ViewStyle | undefined> = {
    opacity: { opacity: activeOpacity },
    highlight: pressColor ? { backgroundColor: pressColor } : undefined,
    ripple: pressColor && !canRipple ? { backgroundColor: pressColor } : undefined,
    none: undefined,
  };
  return (
    <Pressable
      role="button"
      android_ripple={ripple}
      {...spaceKey(rest)}
      {...rest}
      style={({ pressed }) => [style, pressed && held[feedback]]}
    />
  );
}

/** Until react-native-web lets the space bar press anything but buttons: check boxes and the like need it. */
function spaceKey({ role = 'button', disabled, onPress }: TouchableProps): object | undefined {
  if (Platform.OS !== 'web' || role === 'button' || disabled) return undefined;
  return {
    onKeyDown(event: GestureResponderEvent & { key?: string }) {
      if (event.key !== ' ') return;
      event.preventDefault();
      onPress?.(event);
    },
  };
}
