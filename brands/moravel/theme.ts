import { main } from '@/theme/themeTable';
import { brightAccent } from '@brands/shared/brightAccent';
import { extendTheme } from '@brands/shared/extendTheme';
import { ownFont } from '@brands/shared/ownFont';
import { tavleroTheme } from '@brands/tavlero/theme/theme';

export const moravelTheme = extendTheme(tavleroTheme, ownFont, brightAccent, {
  MAIN: {
    FONT_IOS: 'HelveticaNeueLTStd-LtCn',
    FONT_ANDROID: 'HelveticaNeueLTStd-LtCn',
    COLOR_SECONDARY: '#000000',
    COLOR_ACCENT: '#a8da3c',
    COLOR_BUTTON_RIPPLE: '#bdd150',
    FONT_LIGHT: 'HelveticaNeueLTStd-LtCn',
    FONT_BOLD: 'HelveticaNeueLTStd-BdCn',
  },
  EventsPage: {
    COLOR_REFRESH_TINT: main('COLOR_SECONDARY'),
    FONT_WEIGHT_IMAGE_TITLE: main('FONT_WEIGHT_THIN'),
    FONT_FAMILY_IMAGE_TITLE: main('FONT_BOLD'),
    FONT_FAMILY_IMAGE_DESCRIPTION: main('FONT_LIGHT'),
    FONT_FAMILY_IMAGE_CONTENT: main('FONT_LIGHT'),
  },
  Drawer: {
    ICON_LINK_COLOR: main('COLOR_SECONDARY'),
    FONT_COLOR_LINK: main('COLOR_SECONDARY'),
    COLOR_TOP_BLOCK_BACKGROUND: main('COLOR_ACCENT'),
  },
  SignUpPage: {
    FONT_WEIGHT_TITLE: main('FONT_WEIGHT_THIN'),
    FONT_FAMILY_TITLE: main('FONT_BOLD'),
    FONT_WEIGHT_AUTH_LIST_ITEM_TITLE: main('FONT_WEIGHT_THIN'),
    FONT_FAMILY_AUTH_LIST_ITEM_TITLE: main('FONT_BOLD'),
  },
  UserProfilePage: {
    MARGIN_TOP_TEXT_USERNAME_IOS: main('MARGIN_BASIC'),
  },
  TicketsPage: {
    COLOR_TEXT_TICKET_TAB: main('COLOR_ACCENT'),
    ICON_TICKET_LIST_COLOR: main('COLOR_ACCENT'),
    ICON_TICKET_LIST_ACTION_LIBRARY: 'EvilIcon',
    ICON_TICKET_LIST_ACTION_NAME: 'chevron-right',
    ICON_TICKET_LIST_ACTION_SIZE: 100,
    ICON_TICKET_LIST_ACTION_WIDTH: 30,
    COLOR_TICKET_VIEW_NAME: main('COLOR_SECONDARY'),
    FONT_WEIGHT_TICKET_VIEW_NAME: main('FONT_WEIGHT_THIN'),
    MARGIN_X_TICKET_CARD_NAME: 30,
    COLOR_TICKET_SHORT_DESCRIPTION: main('COLOR_SECONDARY'),
    COLOR_TICKET_QR_VALUE: main('COLOR_SECONDARY'),
    MARGIN_TOP_TICKET_QR_VALUE: 12,
    MARGIN_X_TICKET_QR_VALUE: 30,
    COLOR_TICKET_VERIFICATION_NUMBER: main('COLOR_SECONDARY'),
    FONT_WEIGHT_TICKET_VERIFICATION_NUMBER: main('FONT_WEIGHT_THIN'),
    COLOR_TICKET_BACK_SIDE_TEXT: main('COLOR_SECONDARY'),
    MARGIN_X_TICKET_BACK_SIDE_TEXT: 30,
    FONT_WEIGHT_TICKET_FORM_TITLE: main('FONT_WEIGHT_THIN'),
    BORDER_B_COLOR_SELECTED_TAB: undefined,
  },
});
