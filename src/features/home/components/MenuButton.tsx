import type { StyleProp, ViewStyle } from 'react-native';
import { texts } from '@/core/texts/texts';
import { iconsOf } from '@/theme/iconsOf';
import type { StylizeConst } from '@/theme/styleModule';
import { IconButton } from '@/ui/buttons/IconButton';

type MenuButtonProps = {
  /** Reads the start page's section of the theme, which names the icon. */
  stylizeConst: StylizeConst;
  style: StyleProp<ViewStyle>;
  onPress: () => void;
};

/** Opens the drawer from a start page's tab bar. */
export function MenuButton({ stylizeConst, ...button }: MenuButtonProps) {
  return <IconButton aria-label={texts.menuButton} {...iconsOf(stylizeConst)('NAV_MENU')} {...button} />;
}
