import type { StyleProp, ViewStyle } from 'react-native';
import { texts } from '@/core/texts/texts';
import { IconButton } from '../IconButton';
import { stylize, stylizeConst } from './modalWindowStyles';

type CloseIconProps = { onPress?: () => void; style?: StyleProp<ViewStyle> };

/** The round close button on a window's corner. Its place is the caller's. */
export function CloseIcon({ onPress, style }: CloseIconProps) {
  return (
    <IconButton
      aria-label={texts.cancel}
      feedback="highlight"
      pressColor={stylizeConst('RIPPLE_COLOR_CLOSE_ICON')}
      lib={stylizeConst('ICON_MODAL_CLOSE_LIB')}
      name={stylizeConst('ICON_MODAL_CLOSE_NAME')}
      size={stylizeConst('ICON_MODAL_CLOSE_SIZE')}
      color={stylizeConst('ICON_MODAL_CLOSE_COLOR')}
      style={[stylize('closeModalIcon'), style]}
      onPress={onPress}
    />
  );
}
