import { Platform } from 'react-native';
import { constants } from '@/core/helpers/constants';
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { isIphoneX } from '@/theme/isIphoneX';
import { styleModule, type Style } from '@/theme/styleModule';

const isIos = Platform.OS === 'ios';

export const { stylize, stylizeConst } = styleModule('Drawer', theme => {
  const base = baseStyles();
  const picture: Style = {
    width: theme('SIZE_USER_IMAGE'),
    height: theme('SIZE_USER_IMAGE'),
    borderRadius: theme('BORDER_RADIUS_USER_IMAGE'),
  };
  const notch = isIphoneX(windowSize.get().height) ? constants.iphoneXMargin : 0;

  return {
    drawerContent: { ...base.fullSize, backgroundColor: theme('BACKGROUND_CONTENT_COLOR') },
    drawerHeaderBlock: {
      backgroundColor: theme('COLOR_TOP_BLOCK_BACKGROUND'),
      elevation: theme('ELEVATION_TOP_BLOCK'),
    },
    drawerHeader: { alignItems: 'center' },
    drawerHeaderEmailText: {
      ...base.text,
      // An address is one long word, which else keeps its whole width.
      maxWidth: constants.drawerWidth - 20,
      textAlign: 'center',
      marginBottom: theme('EMAIL_MARGIN_BOTTOM'),
      color: theme('EMAIL_FONT_COLOR'),
      fontSize: theme('EMAIL_FONT_SIZE'),
      fontWeight: theme('EMAIL_FONT_WEIGHT'),
    },
    // For brands whose address can't be read on their header.
    emailPlate: {
      backgroundColor: theme('EMAIL_PLATE_COLOR'),
      borderRadius: theme('EMAIL_PLATE_RADIUS'),
      paddingHorizontal: theme('EMAIL_PLATE_PADDING_X'),
      paddingVertical: theme('EMAIL_PLATE_PADDING_Y'),
    },

    userImage: {
      ...picture,
      marginTop: theme('MARGIN_TOP_USER_IMAGE'),
      marginBottom: theme('MARGIN_BOTTOM_USER_IMAGE'),
    },
    userEmptyImage: {
      ...picture,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme('COLOR_USER_EMPTY_IMAGE'),
      marginTop: theme(`MARGIN_TOP_EMPTY_USER_IMAGE_${isIos ? 'IOS' : 'ANDROID'}`),
      marginBottom: theme('MARGIN_BOTTOM_USER_EMPTY_IMAGE'),
    },

    closeDrawerButton: isIos
      ? {
          alignSelf: 'flex-end',
          marginTop: theme.size(['CLOSE_BUTTON_MARGIN_TOP_IOS'], margin => margin + notch),
          marginRight: theme('CLOSE_BUTTON_MARGIN_RIGHT_IOS'),
        }
      : {
          position: 'absolute',
          zIndex: 1,
          top: theme('MARGIN_CLOSE_ICON'),
          left: theme('MARGIN_CLOSE_ICON'),
        },

    linkTouchable: { flexDirection: 'row', alignItems: 'center', padding: theme('PADDING_LINK') },
    linkIcon: { width: theme('WIDTH_LINK_ICON'), textAlign: 'center' },
    drawerTouchableItemText: {
      ...theme.text('LINK'),
      flex: 1,
      marginLeft: theme('MARGIN_LEFT_LINK'),
    },
    linkSeparator: {
      height: theme('HEIGHT_SEPARATOR'),
      marginHorizontal: theme('MARGIN_HORIZONTAL_SEPARATOR'),
      backgroundColor: theme('BACKGROUND_COLOR_SEPARATOR'),
    },
  };
});

/** One of the section's icons: `drawerIcon('CLOSE')`. */
export const drawerIcon = (name: 'USER' | 'LINK' | 'LINK_ACTION' | 'CLOSE') => ({
  lib: stylizeConst<string>(`ICON_${name}_LIBRARY`),
  name: stylizeConst<string>(`ICON_${name}_NAME`),
  size: stylizeConst<number>(`ICON_${name}_SIZE`),
  color: stylizeConst<string>(`ICON_${name}_COLOR`),
});
