import { Platform } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule, type Style } from '@/theme/styleModule';

/** The profile page. Its form controls are dressed by the kit. */
export const { stylize, stylizeConst } = styleModule('UserProfilePage', theme => {
  const base = baseStyles();
  const { width, height } = windowSize.get();
  const ofWidth = (key: string) => theme.size([key], share => width * share);
  const ios = (style: Style) => (Platform.OS === 'ios' ? style : {});

  return {
    mainContainer: {
      ...base.fullSize,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme('BACKGROUND_COLOR_MAIN_CONTAINER'),
    },
    pageContainer: { ...base.fullSize, backgroundColor: theme('BACKGROUND_COLOR_PROFILE_PAGE') },
    profilePageContainer: {
      ...(Platform.OS === 'ios'
        ? { marginVertical: theme<number>('MARGIN_VERTICAL_PROFILE_PAGE_IOS') }
        : base.fullSize),
      backgroundColor: theme('BACKGROUND_COLOR_PROFILE_PAGE'),
    },
    longForm: { height: 'auto' },
    profilePageContentBlock: {
      marginHorizontal: theme('MARGIN_HORIZONTAL_PROFILE_CONTENT'),
      marginVertical: theme('MARGIN_VERTICAL_PROFILE_CONTENT'),
    },
    imageBg: { position: 'absolute', top: 0, left: 0, width, height },

    profileImageWrapper: { alignItems: 'center', marginTop: theme('MARGIN_TOP_PROFILE_IMAGE') },
    profilePageUserNameText: {
      ...theme.text('USER_NAME'),
      textAlign: theme('TEXT_ALIGN_USER_NAME'),
      ...ios({ marginTop: theme('MARGIN_TOP_TEXT_USERNAME_IOS') }),
    },
    userFaceImage: {
      width: ofWidth('WIDTH_USER_IMAGE_COEFFICIENT'),
      height: ofWidth('HEIGHT_USER_IMAGE_COEFFICIENT'),
      borderRadius: ofWidth('BORDER_RADIUS_USER_IMAGE_COEFFICIENT'),
    },
    userFaceIcon: {
      borderColor: theme('BORDER_COLOR_USER_FACE_ICON'),
      borderWidth: theme('BORDER_WIDTH_USER_FACE_ICON'),
      borderRadius: theme('BORDER_RADIUS_USER_FACE_ICON'),
      marginBottom: theme('MARGIN_BOTTOM_USER_FACE_ICON'),
      justifyContent: theme('ALIGN_Y_USER_FACE_ICON'),
      alignItems: theme('ALIGN_X_USER_FACE_ICON'),
      width: theme('WIDTH_USER_FACE_ICON'),
      height: theme('HEIGHT_USER_FACE_ICON'),
    },

    profilePageInputsBlock: { marginTop: theme('INPUTS_BLOCK_TOP_MARGIN') },
  };
});
