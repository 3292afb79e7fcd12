import { Platform } from 'react-native';
import { isOnTop } from '@/core/navigation/isOnTop';
import { useScreen } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { useOpenPage } from '@/core/navigation/useOpenPage';
import { texts } from '@/core/texts/texts';
import { stylizeConst as barConst } from '@/ui/appToolbarStyles';
import { IconButton } from '@/ui/IconButton';
import { IconLibs } from '@/ui/IconLibs';
import { NavBarIcon } from '@/ui/NavBarIcon';
import { stylize, stylizeConst } from '../productsPageStyles';

/** The pager has no app bar: the way back and the cart lie over the shop's picture. */
export function CornerButtons() {
  const screen = useScreen();
  const open = useOpenPage();
  const goBack = () => isOnTop(screen) && screen.navigator.pop();
  const openCart = () => open(routeTo('CartPage'));

  if (Platform.OS === 'ios') {
    return (
      <>
        <NavBarIcon
          MIcon
          aria-label={texts.backButton}
          name={stylizeConst('BACK_BUTTON_ICON_NAME_IOS') ?? ''}
          size={stylizeConst('BACK_BUTTON_ICON_SIZE_IOS')}
          style={stylize('backButtonIOS')}
          styleContainer={stylize('navBackButton')}
          cb={goBack}
        />
        <NavBarIcon
          aria-label={texts.pageTitle_CartPage}
          name={stylizeConst('CART_BUTTON_ICON_NAME_IOS') ?? ''}
          size={stylizeConst('CART_BUTTON_ICON_SIZE_IOS')}
          style={stylize('cartButtonIOS')}
          styleContainer={stylize('navCartButton')}
          cb={openCart}
        />
      </>
    );
  }
  const glyph = { lib: IconLibs.MaterialIcon, size: 24, color: barConst<string>('COLOR_PRIMARY') };
  return (
    <>
      <IconButton
        {...glyph}
        aria-label={texts.backButton}
        name="arrow-back"
        style={stylize('navBackButton')}
        onPress={goBack}
      />
      <IconButton
        {...glyph}
        aria-label={texts.pageTitle_CartPage}
        name="shopping-cart"
        style={stylize('navCartButton')}
        onPress={openCart}
      />
    </>
  );
}
