import { styleModule } from '@/theme/styleModule';

/** Brands keep the values of this bar with those of the profile page. */
export const { stylize, stylizeConst } = styleModule('UserProfilePage', theme => {
  return {
    unsignedBarContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: theme('HEIGHT_UNSIGNED_BAR_CONTAINER'),
      backgroundColor: theme('BG_COLOR_UNSIGNED_BAR_CONTAINER'),
    },
    unsignedBarText: theme.text('UNSIGNED_BAR_TEXT'),
    unsignedBarArrowIcon: { marginHorizontal: theme('MARGIN_X_REDIRECT_TO_SIGN_IN_PAGE_ICON') },
  };
});
