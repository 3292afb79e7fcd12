/*
 * Draws the close button that the windows share, from the theme's MODAL_CLOSE icons and its
 * closeModalIcon style, which takes it out of the layout. The caller's style stands last in the
 * list, so its position wins over the theme's.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { texts } from '@/core/texts/texts';
import { iconsOf } from '@/theme/iconsOf';
import { IconButton } from '../buttons/IconButton';
import { stylize, stylizeConst } from './modalWindowStyles';

type CloseIconProps = { onPress?: () => void; style?: StyleProp<ViewStyle> };

/** The round close button on a window's corner. Its place is the caller's. */
export function CloseIcon({ onPress, style }: CloseIconProps) {
  return (
    <IconButton
      aria-label={texts.cancel}
      feedback="highlight"
      pressColor={stylizeConst('RIPPLE_COLOR_CLOSE_ICON')}
      {...iconsOf(stylizeConst)('MODAL_CLOSE')}
      style={[stylize('closeModalIcon'), style]}
      onPress={onPress}
    />
  );
}
