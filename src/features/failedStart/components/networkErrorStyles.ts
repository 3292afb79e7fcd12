/*
 * Builds the styles of the failed start's page, its error text and its button. The button's size
 * follows from the window's, and the loader's container shares that box, so the layout holds when
 * one takes the other's place.
 */
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule, type Style } from '@/theme/styleModule';

/** The pages that stand in the way of a start, and their parts. */
export const { stylize, stylizeConst } = styleModule('NetworkErrorPage', theme => {
  // Read inside the callback, so the sizes are those of the moment when it runs.
  const { width, height } = windowSize.get();
  // The theme's values are divisors: with 2, a window 400 wide gives a button of 200, and a larger
  // value gives a smaller button.
  const buttonBox: Style = {
    width: theme.size(['WIDTH_COEF_RELOAD_APP_BUTTON'], part => width / part),
    height: theme.size(['HEIGHT_COEF_RELOAD_APP_BUTTON'], part => height / part),
    marginVertical: theme('MARGIN_Y_RELOAD_APP_BUTTON'),
    alignItems: 'center',
    justifyContent: 'center',
  };
  return {
    pageContainer: {
      ...baseStyles().fullSize,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme('BG_COLOR_PAGE_CONTAINER'),
    },
    errorTextWrapper: { alignItems: 'center', justifyContent: 'center' },
    errorIcon: {
      width: theme('ICON_ERROR_WIDTH'),
      height: theme('ICON_ERROR_HEIGHT'),
      textAlign: 'center',
    },
    errorText: {
      ...theme.text('NETWORK_ERROR_TEXT'),
      textAlign: 'center',
      marginVertical: theme('MARGIN_Y_NETWORK_ERROR_TEXT'),
      marginHorizontal: theme('MARGIN_X_NETWORK_ERROR_TEXT'),
    },
    loaderContainer: buttonBox,
    errorTryAgainButton: {
      ...buttonBox,
      overflow: 'hidden',
      backgroundColor: theme('BG_COLOR_RELOAD_APP_BUTTON'),
      borderRadius: theme('RADIUS_RELOAD_APP_BUTTON'),
      elevation: theme('ELEVATION_RELOAD_APP_BUTTON'),
    },
    errorTryAgainButtonText: theme.text('ERROR_BUTTON_TEXT'),
  };
});
