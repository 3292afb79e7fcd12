/*
 * Puts an icon inside a box to press. What describes the glyph goes to `Icon`; the rest, the label
 * and press handler included, goes to `Touchable` untouched.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { GlyphProps } from '../icons/Glyph';
import { Icon } from '../icons/Icon';
import { Touchable, type TouchableProps } from '../Touchable';

export type IconButtonProps = Pick<GlyphProps, 'lib' | 'name' | 'size' | 'color'> &
  Omit<TouchableProps, 'children'> & {
    /** What screen readers call it. */
    'aria-label': string;
    /**
     * For the box around the icon, not the glyph.
     */
    style?: StyleProp<ViewStyle>;
  };

export function IconButton({ lib, name, size, color, ...touchable }: IconButtonProps) {
  return (
    <Touchable {...touchable}>
      <Icon lib={lib} name={name} size={size} color={color} />
    </Touchable>
  );
}
