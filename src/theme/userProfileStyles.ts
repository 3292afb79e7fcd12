/*
 * Builds the profile page's styles from its own theme section, laid over the shared base styles.
 * The callback runs on the first `stylize` call, and in design mode on each one, so it must stay
 * free of side effects. Theme values are written after the spread of a base style and so replace
 * what it sets. `stylize` returns one named style, while `stylizeConst` reads a single raw value
 * of the same section.
 */
import { Platform } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from './baseStyles';
import { styleModule, type Style } from './styleModule';

/** The profile page, its form controls and the bar that asks a guest to sign in. */
export const { stylize, stylizeConst } = styleModule('UserProfilePage', theme => {
  // Fetched inside the callback because the theme must be loaded first. It stays cached even in
  // design mode, so there only the `theme(...)` values follow an override.
  const base = baseStyles();
  const { width, height } = windowSize.get();
  // Turns a share of the window's width into a size: 0.25 of 360 gives 90. A share that the brand
  // lacks is taken from the platform's theme; if there is no number there either, the property is
  // left unset. The height of `userFaceImage` is also a share of the width, so the picture keeps
  // its proportions in windows of any height.
  const ofWidth = (key: string) => theme.size([key], share => width * share);
  // Gives an empty style elsewhere, which can be spread without effect and keeps names such as
  // `inputBorderIos` defined on all platforms.
  const ios = (style: Style) => (Platform.OS === 'ios' ? style : {});

  // A key that the section lacks does not fall back to `base.textInput`: the undefined value
  // overwrites the base one and is then dropped on registering. To keep the base value, use
  // `theme.textOver`. On iOS the base height is still in here; `datePickerField` keeps it, while
  // `textField` replaces it with `HEIGHT_INPUT`.
  const input: Style = {
    ...base.textInput,
    color: theme('COLOR_TEXT_INPUT'),
    fontSize: theme('FONT_SIZE_TEXT_INPUT'),
    fontWeight: theme('FONT_WEIGHT_TEXT_INPUT'),
    paddingVertical: 5,
  };
  // Handed out twice: `inputBorder` draws the line on all platforms, `inputBorderIos` on iOS
  // alone.
  const inputBorder: Style = {
    borderBottomColor: theme('INPUT_BOTTOM_BORDER_COLOR'),
    borderBottomWidth: theme('INPUT_BOTTOM_BORDER_WIDTH'),
  };

  // Some keys feed several styles, so a change in the theme moves them together:
  // `MARGIN_VERTICAL_LINK` sets the top margin of `linkContainer` and both vertical margins of
  // `linkButton`, and `linkText` and `linkDescription` share size and weight.
  // `profilePageContainer` fills its parent except on iOS, where it gets a vertical margin
  // instead.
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
    profilePageContentBlock: {
      ...base.fullSize,
      marginHorizontal: theme('MARGIN_HORIZONTAL_PROFILE_CONTENT'),
      marginVertical: theme('MARGIN_VERTICAL_PROFILE_CONTENT'),
    },
    imageBg: { position: 'absolute', top: 0, left: 0, width, height },

    profileImageWrapper: { alignItems: 'center', marginTop: theme('MARGIN_TOP_PROFILE_IMAGE') },
    profilePageUserNameText: {
      ...base.textPageTitle,
      fontSize: theme('FONT_SIZE_USER_NAME'),
      color: theme('COLOR_USER_NAME'),
      fontWeight: theme('FONT_WEIGHT_USER_NAME'),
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
    textField: { ...input, height: theme('HEIGHT_INPUT') },
    datePickerField: input,
    datePlaceholder: { color: theme('COLOR_PLACEHOLDER_TEXT_INPUT') },
    datePickerBorder: { marginVertical: 10, padding: 5 },
    datePickerIOS: { backgroundColor: theme('INPUT_BOTTOM_BORDER_COLOR') },
    inputBorder,
    inputBorderIos: ios(inputBorder),

    switchBlock: {
      flexDirection: 'row',
      justifyContent: 'space-around',
      marginTop: theme('MARGIN_TOP_SWITCH'),
    },
    switchLabel: {
      ...base.fullSize,
      ...base.textPageDescription,
      fontSize: theme('FONT_SIZE_SWITCH_LABEL'),
      color: theme('COLOR_SWITCH_LABEL'),
    },
    radioButtonLabel: {
      ...base.textPageDescription,
      fontSize: theme('FONT_SIZE_RADIO_LABEL'),
      color: theme('COLOR_RADIO_LABEL'),
    },
    formCheckbox: { overflow: 'hidden' },

    linkContainer: { marginTop: theme('MARGIN_VERTICAL_LINK') },
    linkButton: { marginVertical: theme('MARGIN_VERTICAL_LINK') },
    linkText: {
      ...base.textLink,
      color: theme('COLOR_LINK'),
      fontSize: theme('FONT_SIZE_LINK'),
      fontWeight: theme('FONT_WEIGHT_LINK'),
    },
    linkDescription: {
      ...base.textPageDescription,
      color: theme('COLOR_DESCRIPTION_LINK'),
      fontSize: theme('FONT_SIZE_LINK'),
      fontWeight: theme('FONT_WEIGHT_LINK'),
    },

    unsignedBarContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: theme('HEIGHT_UNSIGNED_BAR_CONTAINER'),
      backgroundColor: theme('BG_COLOR_UNSIGNED_BAR_CONTAINER'),
    },
    unsignedBarText: {
      ...base.textImageContent,
      color: theme('COLOR_UNSIGNED_BAR_TEXT'),
      fontSize: theme('FONT_SIZE_UNSIGNED_BAR_TEXT'),
      fontWeight: theme('FONT_WEIGHT_UNSIGNED_BAR_TEXT'),
    },
    unsignedBarArrowIcon: { marginHorizontal: theme('MARGIN_X_REDIRECT_TO_SIGN_IN_PAGE_ICON') },
  };
});
