/*
 * Draws a back button and a cart button over the pager, in one of two ways. iOS gets NavBarIcons
 * whose names, sizes and places come from the theme; other platforms get IconButtons with fixed
 * Material glyphs. Both pairs share the same two actions and the same spoken labels.
 */
import { useContext } from 'react';
import { Platform } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { isOnTop } from '@/core/navigation/isOnTop';
import { useScreen } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { useOpenPage } from '@/core/navigation/useOpenPage';
import { texts } from '@/core/texts/texts';
import type { Style } from '@/theme/styleModule';
import { IconButton } from '@/ui/buttons/IconButton';
import { IconLibs } from '@/ui/icons/IconLibs';
import { stylizeConst as barConst } from '@/ui/toolbar/appToolbarStyles';
import { NavBarIcon } from '@/ui/toolbar/NavBarIcon';
import { stylize, stylizeConst } from '../productsPageStyles';

/** The pager has no app bar: the way back and the cart lie over the shop's picture. */
export function CornerButtons() {
  const screen = useScreen();
  const open = useOpenPage();
  // Read from the context, not with useSafeAreaInsets, which throws when there is no provider;
  // here the inset is then 0.
  const statusBar = useContext(SafeAreaInsetsContext)?.top ?? 0;
  // Once this screen is no longer on top, a second press does nothing, where a bare pop would take
  // away another screen.
  const goBack = () => isOnTop(screen) && screen.navigator.pop();
  const openCart = () => open(routeTo('CartPage'));

  // Each top margin loses the height of the status bar but never goes below 0: under a bar of 20,
  // a margin of 30 becomes 10 and one of 12 becomes 0. A missing margin counts as 0. The style is
  // copied, so the theme's own object keeps its value.
  if (Platform.OS === 'ios') {
    // The theme measures from the top of the screen, and the pager begins below the status bar.
    const lowered = (style: Style) => ({
      ...style,
      marginTop: Math.max(0, Number(style.marginTop ?? 0) - statusBar),
    });
    // Stands last in both style lists, so its margin wins over that of the button's own container.
    const notch = lowered(stylize('transparentIOS'));
    return (
      <>
        <NavBarIcon
          MIcon
          aria-label={texts.backButton}
          name={stylizeConst('BACK_BUTTON_ICON_NAME_IOS') ?? ''}
          size={stylizeConst('BACK_BUTTON_ICON_SIZE_IOS')}
          style={lowered(stylize('backButtonIOS'))}
          styleContainer={[stylize('navBackButton'), notch]}
          cb={goBack}
        />
        <NavBarIcon
          aria-label={texts.pageTitle_CartPage}
          name={stylizeConst('CART_BUTTON_ICON_NAME_IOS') ?? ''}
          size={stylizeConst('CART_BUTTON_ICON_SIZE_IOS')}
          style={lowered(stylize('cartButtonIOS'))}
          styleContainer={[stylize('navCartButton'), notch]}
          cb={openCart}
        />
      </>
    );
  }
  // What both buttons have in common. The size is the width of the theme's navImage, and the
  // colour is the toolbar's.
  const glyph = {
    lib: IconLibs.MaterialIcon,
    size: Number(stylize('navImage').width),
    color: barConst<string>('COLOR_PRIMARY'),
  };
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
