import { StyleSheet } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule, type Style } from '@/theme/styleModule';

export const { stylize, stylizeConst } = styleModule('MembershipBuyingPage', theme => {
  const box: Style = {
    width: theme('WIDTH_FACE_ICON'),
    height: theme('HEIGHT_FACE_ICON'),
    alignItems: 'center',
    justifyContent: 'center',
  };
  const margin = theme<number>('MARGIN_CANCEL_MEMBERSHIP_BUTTON');
  const link: Style = { ...baseStyles().textLink, paddingVertical: 6 };
  return {
    // The texts are white, and the picture doesn't cover the page.
    page: { flex: 1, ...baseStyles().secondaryBackground },
    backdrop: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
    // Shaped like a tall phone's window, as the picture is: fitted into a lower box it would end short of the sides.
    picture: { width: '100%', height: 'auto', aspectRatio: 390 / 844 },
    upper: { flexShrink: 1 },
    upperFilling: { flex: 1 },
    title: { ...theme.text('PAGE_TITLE'), margin: theme('MARGIN_PAGE_TITLE') },
    description: {
      ...theme.text('PAGE_DESCRIPTION'),
      marginHorizontal: theme('MARGIN_X_PAGE_DESCRIPTION'),
    },
    webLink: {
      ...theme.textOver(link, 'MEMBERSHIP_WEB_LINK'),
      marginHorizontal: theme('MARGIN_X_PAGE_DESCRIPTION'),
    },
    loader: { marginVertical: theme.size(['MARGIN_Y_LIST_CONTAINER'], side => 4 * side) },
    // The list lets its ground through, and its dark texts would sink into the picture.
    listGround: {
      flexShrink: 1,
      marginTop: theme.size(['MARGIN_Y_LIST_CONTAINER'], side => side / 2),
      backgroundColor: theme('BG_COLOR_LIST_CONTAINER'),
    },
    list: {
      flexGrow: 0,
      maxHeight: theme.size(['MAX_HEIGHT_MEMBERSHIP_LIST'], share => share * windowSize.get().height),
      backgroundColor: 'rgba(255, 255, 255, 0.5)',
    },
    row: {
      borderBottomWidth: theme('BORDER_B_WIDTH_LIST_ITEM'),
      borderBottomColor: theme('BORDER_B_COLOR_LIST_ITEM'),
    },
    rowTitle: theme.text('LIST_ITEM_TITLE'),
    rowText: theme.text('LIST_ITEM_DESCRIPTION'),
    faceIcon: {
      ...box,
      margin: theme('MARGIN_FACE_ICON'),
      borderRadius: theme('BORDER_RADIUS_FACE_ICON'),
      backgroundColor: theme('BG_COLOR_FACE_ICON'),
    },
    faceIconText: theme.text('FACE_ICON_TEXT'),
    mark: {
      ...box,
      marginHorizontal: theme('MARGIN_X_SELECTION_ICON_CONTAINER'),
      borderRadius: theme('BORDER_RADIUS_SELECTION_ICON_CONTAINER'),
      borderWidth: theme('BORDER_WIDTH_SELECTION_ICON_CONTAINER'),
      borderColor: theme('BORDER_COLOR_SELECTION_ICON_CONTAINER'),
    },
    selectedMark: { backgroundColor: theme('BG_COLOR_SELECTION_ICON_CONTAINER') },
    status: { marginHorizontal: margin, marginTop: margin },
    statusRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
    statusText: theme.text('MEMBER_EXP_DATE_TEXT'),
    statusLink: theme.textOver(link, 'CANCEL_MEMBERSHIP_LINK'),
    codeLink: {
      ...theme.textOver(link, 'PROMO_CODE_LINK'),
      marginHorizontal: margin,
      marginBottom: margin,
    },
  };
});
