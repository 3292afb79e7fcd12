/*
 * Draws a line of text that can be pressed, dimming while it is held, as `Touchable` does by
 * default.
 */
import { memo } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { baseStyles } from '@/theme/baseStyles';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

type TextLinkButtonProps = {
  /** Shown in capitals. */
  text?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  isShow?: boolean;
};

/**
 * Memoized on its props: a caller that passes a new `onPress` each time redraws it each time. A
 * given `textStyle` replaces the brand's link style rather than adding to it.
 */
export const TextLinkButton = memo(function TextLinkButton({
  text = '',
  onPress,
  style,
  textStyle = baseStyles().textLink,
  isShow = true,
}: TextLinkButtonProps) {
  if (!isShow) return null;
  return (
    <Touchable style={style} onPress={onPress}>
      <Text style={textStyle}>{text.toUpperCase()}</Text>
    </Touchable>
  );
});
