import type { ColorValue, GestureResponderEvent, StyleProp, TextProps, TextStyle } from 'react-native';
import { Text } from '../Text';
import { currentGlyphName } from './fonts/glyphNames';
import { useIconFont } from './fonts/useIconFont';

export type GlyphProps = Omit<TextProps, 'style' | 'children'> & {
  /** The glyph's name within its set. */
  name: string | undefined;
  /** The set by its name: `IconLibs.MaterialIcon`, or the theme's value as it stands. */
  lib: string | undefined;
  size?: number;
  color?: ColorValue;
  style?: StyleProp<TextStyle>;
};

/** One character of an icon font. */
export function Glyph({ name = '', lib, size = 18, color = '#000', style, onPress, ...rest }: GlyphProps) {
  const font = useIconFont(lib, name);
  const code = font?.glyphMap[currentGlyphName(lib, name)];
  const asButton = onPress && { onPress, accessibilityRole: 'button' as const, ...keyboardPress(onPress) };
  const hidden = !onPress && !rest.accessibilityLabel && !rest['aria-label'];

  if (!font || !code) {
    return (
      <Text aria-hidden={hidden} {...rest} {...asButton} style={[{ width: size, height: size }, style]} />
    );
  }
  return (
    <Text
      selectable={false}
      aria-hidden={hidden}
      {...rest}
      {...asButton}
      style={[{ fontSize: size, color }, style, glyphStyle, { fontFamily: font.getFontFamily() }]}
    >
      {typeof code === 'number' ? String.fromCodePoint(code) : code}
    </Text>
  );
}

const glyphStyle: TextStyle = { fontWeight: 'normal', fontStyle: 'normal' };

/** In browsers a text takes clicks, but neither the focus nor keys. */
function keyboardPress(onPress: (event: GestureResponderEvent) => void): object {
  return {
    tabIndex: 0,
    onKeyDown(event: GestureResponderEvent & { key?: string }) {
      if (event.key === 'Enter' || event.key === ' ') onPress(event);
    },
  };
}
