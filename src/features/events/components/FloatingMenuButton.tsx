import { useContext } from 'react';
import { Platform } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { config } from '@/core/config/config';
import { texts } from '@/core/texts/texts';
import { styleModule } from '@/theme/styleModule';
import { NavBarIcon } from '@/ui/NavBarIcon';
import { stylize, stylizeConst } from '@/features/catalogue/components/eventsPageStyles';

const main = styleModule('MAIN', () => ({}));
const onIos = Platform.OS === 'ios';

type FloatingMenuButtonProps = { isEmpty: boolean; onPress?: () => void };

/** Opens the drawer from a list that fills the page. */
export function FloatingMenuButton({ isEmpty, onPress }: FloatingMenuButtonProps) {
  const safeTop = useContext(SafeAreaInsetsContext)?.top ?? 0;
  if (!config.UI_CONFIG.EventsPage.NAVBAR.isShow || !onPress) return null;
  const margin = onIos ? (stylizeConst<number>('MARGIN_NAVBAR_ICON_IOS') ?? 0) : 15;
  return (
    <NavBarIcon
      MIcon
      aria-label={texts.menuButton}
      name={stylizeConst('NAME_NAVBAR_ICON_IOS') ?? 'menu'}
      size={stylizeConst(onIos ? 'SIZE_NAVBAR_ICON_IOS' : 'SIZE_NAVBAR_ICON_ANDROID')}
      color={isEmpty ? main.stylizeConst('COLOR_SECONDARY') : stylizeConst('COLOR_NAVBAR_ICON_IOS')}
      styleContainer={[stylize('menuButton'), { top: safeTop + margin, left: margin }]}
      cb={onPress}
    />
  );
}
