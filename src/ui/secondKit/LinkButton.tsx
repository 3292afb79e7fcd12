/*
 * Draws a pressable text in the kit's link style. The default mode also lowers the letters after
 * the first: 'READ TERMS' is drawn as 'Read terms'.
 */
import { memo } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { kitLinkText } from './buttonStyles';
import { transformText, type TextTransformation } from './transformText';

type LinkButtonProps = {
  onPress?: () => void;
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  textTransformation?: TextTransformation;
  disabled?: boolean;
};

/**
 * A given `textStyle` replaces the link style instead of adding to it, so it has to bring its own
 * colour and size.
 */
export const LinkButton = memo(function LinkButton({
  onPress,
  text = '',
  textStyle = kitLinkText(),
  style,
  textTransformation = 'capitalize',
  disabled = false,
}: LinkButtonProps) {
  return (
    <Touchable style={style} disabled={disabled} onPress={onPress}>
      <Text style={textStyle}>{transformText(text, textTransformation)}</Text>
    </Touchable>
  );
});
