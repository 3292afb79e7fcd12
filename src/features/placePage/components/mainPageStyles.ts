/*
 * Builds the styles of the event and venue pages from the theme, the base styles and the size of
 * the window. The factory works out a few shared values first and then returns one object of named
 * styles. Components fetch those by name through `stylize`, and read single theme values, such as
 * icon names and sizes, through `stylizeConst`. Renaming a style here therefore means changing the
 * strings in the components.
 */
import { Platform } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule, type Style } from '@/theme/styleModule';

/** The event page and what the venue page shares with it. */
export const { stylize, stylizeConst } = styleModule('MainPage', theme => {
  const base = baseStyles();
  // Read inside the factory, so the measures are those of the moment when the styles are built,
  // not of the moment when the module is loaded.
  const { width, height } = windowSize.get();
  // Only the loader's style differs by platform: on iOS it also gets a width equal to its height.
  // Elsewhere the spread of `false` adds nothing.
  const isIos = Platform.OS === 'ios';

  // The height is a share of the window's: with a share of 0.4 and a window 800 high, the picture
  // is 320 high and as wide as the window.
  const image: Style = {
    width,
    height: theme.size(['HEIGHT_COEFFICIENT_EVENT_IMAGE'], share => height * share),
  };
  // Used for the rows' titles and, with the font family of the event's name, for the title of the
  // long description. A change here reaches both.
  const listItemTitle = theme.textOver(base.textListItemTitle, 'LIST_ITEM_TITLE');
  // The box of the action icon and the loader inside it share this height, so a row keeps its
  // height when one takes the other's place.
  const loaderHeight = theme.size(['SIZE_LIST_ACTION_LOADER'], height => height);

  // An icon's basis counts its margin on both sides: a size of 40 and a margin of 5 give 50, so
  // six icons take 300. Where the row is narrower, `flexShrink` lets them give way equally. In
  // styles that begin with a spread, the properties after it win, so the order within them
  // matters.
  return {
    page: { ...base.fullSize, ...base.primaryBackground },
    eventImage: image,
    eventImageWrapper: {
      width,
      flexGrow: 1,
      justifyContent: theme('ALIGN_Y_IMAGE_CONTENT'),
      padding: theme('PADDING_COEFFICIENT_EVENT_IMAGE'),
      paddingTop: theme('PADDING_TOP_TO_AVOID_NAV_BAR'),
    },
    eventImageInfoContainer: { alignItems: theme('ALIGN_X_IMAGE_CONTENT') },
    eventImageMarketingText: { alignItems: theme('ALIGN_X_IMAGE_CONTENT'), pointerEvents: 'none' },
    currentEventTitleText: {
      ...theme.text('EVENT_NAME_IMAGE'),
      marginBottom: theme('MARGIN_EVENT_TITLE_BOTTOM'),
      textAlign: 'center',
    },
    currentEventDescText: {
      ...theme.text('EVENT_TEXT_IMAGE'),
      marginBottom: theme('MARGIN_BETWEEN_IMAGE_TEXT'),
      textAlign: 'center',
    },
    currentEventAdditionText: {
      ...theme.text('EVENT_ADD_TEXT_IMAGE'),
      marginBottom: theme('MARGIN_BETWEEN_ADD_TEXT'),
      textAlign: 'center',
    },
    eventImageIconsContainer: {
      flexDirection: 'row',
      justifyContent: 'center',
      marginVertical: theme('MARGIN_ICON'),
    },
    // Six icons stand closer together on a narrow phone.
    eventImageIcon: {
      alignItems: 'center',
      flexShrink: 1,
      flexBasis: theme.size(['SIZE_ICON_WRAPPER', 'MARGIN_ICON'], (size, margin) => size + 2 * margin),
    },
    mainPageImageIcons: {
      alignItems: 'center',
      justifyContent: 'center',
      width: theme('SIZE_ICON_WRAPPER'),
      height: theme('SIZE_ICON_WRAPPER'),
      borderWidth: theme('WIDTH_ICON_BORDER'),
      borderColor: theme('COLOR_ICON_BORDER'),
      borderRadius: theme('RADIUS_ICON_BORDER'),
    },
    // As high as the app bar in it, which knows the phone's notch.
    navBar: { position: 'absolute', top: 0, width },

    listWrapper: { backgroundColor: theme('BACKGROUND_COLOR_LIST_WRAPPER') },
    listItem: {
      borderBottomWidth: theme('BORDER_BOTTOM_WIDTH_LIST_ITEM'),
      borderBottomColor: theme('BORDER_BOTTOM_COLOR_LIST_ITEM'),
    },
    textTitleList: listItemTitle,
    textDescriptionList: theme.textOver(base.textListItemText, 'LIST_ITEM_TEXT'),
    listFaceIcon: {
      width: theme('WIDTH_LIST_FACE_ICON'),
      textAlign: theme('ALIGN_X_FACE_ICON'),
      marginHorizontal: theme('MARGIN_HORIZONTAL_FACE_ICON'),
    },
    // The icon is much larger than what it shows: its box lies over the edges of the row's end.
    listAction: {
      alignItems: 'center',
      justifyContent: 'center',
      width: theme('WIDTH_LIST_ACTION_ICON'),
      height: loaderHeight,
      marginRight: theme('MARGIN_RIGHT_ACTION_ICON'),
      marginLeft: theme('MARGIN_LEFT_ACTION_ICON'),
    },
    listActionIcon: { width: theme('SIZE_LIST_ACTION_ICON'), textAlign: theme('ALIGN_X_ACTION_ICON') },
    listItemLoader: { height: loaderHeight, ...(isIos && { width: loaderHeight }) },

    longDescriptionContainer: {
      margin: theme('MARGIN_HORIZONTAL_MODAL_CONTAINER'),
      backgroundColor: theme('BG_COLOR_PAGE_CONTAINER'),
    },
    longDescriptionTitle: {
      ...listItemTitle,
      fontFamily: theme.text('EVENT_NAME_IMAGE').fontFamily,
      marginBottom: theme('MARGIN_EVENT_TITLE_BOTTOM'),
    },
    longDescriptionText: theme.text('EVENT_LONG_DESCRIPTION'),
  };
});
