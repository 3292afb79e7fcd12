import { Platform } from 'react-native';
import { texts } from '@/core/texts/texts';
import { stylize, stylizeConst } from '@/features/catalogue/components/eventsPageStyles';
import { mainValue } from '@/theme/mainValue';
import { NavBarIcon } from '@/ui/toolbar/NavBarIcon';

const onIos = Platform.OS === 'ios';

type FloatingMenuButtonProps = {
  /** On the light page of an empty list, rather than on a picture or the filters' bar. */
  onEmptyPage: boolean;
  onPress: () => void;
};

/** Opens the drawer from a list that fills the page. */
export function FloatingMenuButton({ onEmptyPage, onPress }: FloatingMenuButtonProps) {
  const margin = onIos ? (stylizeConst<number>('MARGIN_NAVBAR_ICON_IOS') ?? 0) : 0;
  return (
    <NavBarIcon
      MIcon
      aria-label={texts.menuButton}
      name={stylizeConst('NAME_NAVBAR_ICON_IOS') ?? 'menu'}
      size={stylizeConst(onIos ? 'SIZE_NAVBAR_ICON_IOS' : 'SIZE_NAVBAR_ICON_ANDROID')}
      color={onEmptyPage ? mainValue('COLOR_SECONDARY') : stylizeConst('COLOR_NAVBAR_ICON_IOS')}
      style={onIos ? undefined : stylize('menuButtonIcon')}
      styleContainer={[stylize('menuButton'), { top: margin, left: margin }]}
      cb={onPress}
    />
  );
}
