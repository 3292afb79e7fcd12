/*
 * Builds the styles of the code window from the theme's ShoppingCartPage values: the dimmed area,
 * the window, its words and the framed input. Some sizes are worked out from a theme value, so a
 * brand that changes one moves the others with it.
 */
import { Platform } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';

/** Brands keep the values of this window with those of the cart. */
export const { stylize } = styleModule('ShoppingCartPage', theme => {
  const base = baseStyles();
  const { width, height } = windowSize.get();

  // The area leaves 30 free on either side, so a screen 360 wide has 300 for the window. On iOS
  // the 60 at the bottom lift the centred window by 30. The frame's margin is halved below: 20
  // above the field makes 10 under it. The input's font size and height both grow by 10 over the
  // theme's.
  return {
    promoCodeModalBgArea: {
      ...base.fullSize,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 30,
      backgroundColor: 'rgba(0, 0, 0, 0.5)',
      ...(Platform.OS === 'ios' && { paddingBottom: 60 }),
    },
    promoCodeModalContainer: { backgroundColor: theme('BG_COLOR_PROMO_CODE_MODAL') },
    promoCodeModalContent: {
      alignItems: 'center',
      padding: theme('PADDING_PROMO_CODE_MODAL_CONTENT'),
      paddingBottom: 0,
      backgroundColor: theme('BG_COLOR_PROMO_CODE_MODAL'),
    },
    promoCodeModal: { width: width - 60, height: height / 3 },
    promoCodeInputBorder: {
      borderWidth: theme('WIDTH_PROMO_CODE_INPUT_BORDER'),
      borderColor: theme('COLOR_PROMO_CODE_INPUT_BORDER'),
      marginTop: theme('MARGIN_Y_PROMO_CODE_INPUT_BORDER'),
      marginBottom: theme.size(['MARGIN_Y_PROMO_CODE_INPUT_BORDER'], margin => margin / 2),
      marginHorizontal: theme('MARGIN_X_PROMO_CODE_INPUT_BORDER'),
    },
    promoCodeInput: {
      ...theme.text('PROMO_CODE_INPUT'),
      fontSize: theme.size(['FONT_SIZE_PROMO_CODE_INPUT'], size => size + 10),
      height: theme.size(['HEIGHT_PROMO_CODE_INPUT'], inputHeight => inputHeight + 10),
      marginLeft: 10,
      marginRight: 5,
    },
  };
});
