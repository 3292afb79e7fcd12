/*
 * Holds the colour changes that a theme with a bright accent lays over its base, as `moravelTheme`
 * does with its accent '#a8da3c'. It covers texts and icons on buttons, in order rows, links, the
 * venue's address block and the contest. The values refer to the brand's own `COLOR_SECONDARY`, so
 * the table names no colour itself and needs a brand whose secondary colour is dark.
 */
import { main } from '@/theme/themeTable';
import type { ThemeChanges } from './extendTheme';

/**
 * For Moravel this is '#000000'. Three links on the order page also get an underline, which marks
 * them as links now that the accent doesn't.
 */
const dark = main('COLOR_SECONDARY');

/**
 * For brands whose accent is too bright for white texts on it, and for texts in it on a white page:
 * both take the dark colour.
 */
export const brightAccent: ThemeChanges = {
  ShoppingCartPage: {
    COLOR_MIN_VIEW_PRODUCTS_COUNT_TEXT: dark,
    COLOR_MIN_VIEW_BUY_BUTTON_TEXT: dark,
    ICON_MIN_VIEW_BUY_ACTION_COLOR: dark,
    COLOR_CART_SUBMIT_BUTTON_TEXT: dark,
    ICON_SUBMIT_BUTTON_COLOR: dark,
    COLOR_PROMO_CODE_INPUT: dark,
  },
  OrderPage: {
    COLOR_MIDDLE_INFO_BLOCK_BUTTON_TEXT: dark,
    COLOR_READY_STATUS_ORDER_ROW: dark,
    ICON_READY_ORDER_ROW_STATUS_COLOR: dark,
    COLOR_MIN_STATUS_NUMBER: dark,
    COLOR_MIN_STATUS_ITEM_NAME: dark,
    COLOR_READY_ORDER_ANIMATION: dark,
    ICON_READY_ORDER_STATUS_COLOR: dark,
    COLOR_SHOW_ORDER_HISTORY_LINK: dark,
    DECORATION_SHOW_ORDER_HISTORY_LINK: 'underline',
    COLOR_EMAIL_LINK: dark,
    DECORATION_EMAIL_LINK: 'underline',
    COLOR_CANCEL_ORDER_LINK: dark,
    DECORATION_CANCEL_ORDER_LINK: 'underline',
  },
  VenueMainPage: {
    COLOR_ADDRESS_TITLE: dark,
    COLOR_ADDRESS_TEXT: dark,
    COLOR_OPEN_MAP_LINK: dark,
    ICON_ARROW_COLOR: dark,
    COLOR_OPEN_EVENTS_LINK: dark,
  },
  // The badge of the venue page stands in its address block.
  OpenCloseIndicator: {
    COLOR_TEXT_OPEN_INDICATOR_SINGLE: dark,
    COLOR_TEXT_CLOSE_INDICATOR_SINGLE: dark,
    COLOR_BORDER_OPEN_INDICATOR_SINGLE: dark,
    COLOR_BORDER_CLOSE_INDICATOR_SINGLE: dark,
  },
  Select: { ICON_CHECKBOX_COLOR: dark },
  OpeningGoal: {
    ICON_CHECKBOX_COLOR: dark,
    COLOR_SELECTED_TIME_TEXT: dark,
    COLOR_PLAYER_DETAIL_IMAGE_NAME: dark,
    COLOR_PLAYER_DETAIL_IMAGE_STATUS: dark,
    ICON_PLAYER_INJURED_COLOR: dark,
  },
  PlayersLineUp: { COLOR_PLAYER_LINEUP_ICON_TEXT: dark },
  MembershipBuyingPage: { ICON_SELECTION_COLOR: dark },
  MoravelStartPage: { COLOR_MAIN_PAGE_LIST_MORE_LABEL: dark },
  GoogleMapPage: { COLOR_MAP_LINK: dark },
};
