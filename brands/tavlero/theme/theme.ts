import { main } from '@/theme/themeTable';
import { genericTheme } from '@brands/generic/theme/theme';
import { extendTheme } from '@brands/shared/extendTheme';
import { account } from './account';
import { benefits } from './benefits';
import { cart } from './cart';
import { catalogue } from './catalogue';
import { matchday } from './matchday';
import { messages } from './messages';
import { orders } from './orders';
import { payments } from './payments';
import { shell } from './shell';
import { shop } from './shop';
import { startPages } from './startPages';
import { tickets } from './tickets';

/** The platform's own brand, the only one whose table has a value for every screen. */
export const tavleroTheme = extendTheme(genericTheme, {
  _version: 'initial',
  MAIN: {
    COLOR_SAVE_BUTTON_TEXT: main('COLOR_PRIMARY'),
    BORDER_B_WIDTH_TAB_ITEM: 4,
    PADDING_TOP_TAB_ITEM: 15,
    PADDING_BOTTOM_TAB_ITEM: 11,
    MARGIN_HORIZONTAL_TAB_ITEM: 10,
    BORDER_B_WIDTH_TABS_CONTAINER: 1,
    BORDER_B_COLOR_TABS_CONTAINER: main('COLOR_SEPARATION'),
    BORDER_B_COLOR_SELECTED_TAB: main('COLOR_ACCENT'),
    PADDING_X_TABS_CONTAINER: main('MARGIN_BASIC'),
    COLOR_TAB_LINK_TEXT: main('COLOR_PRIMARY'),
    FONT_SIZE_TAB_LINK_TEXT: main('FONT_SIZE_LINK'),
    FONT_WEIGHT_TAB_LINK_TEXT: main('FONT_WEIGHT_BOLD'),
    FONT_LIGHT: undefined,
    FONT_BOLD: undefined,
    INPUT_HEIGHT_IOS: undefined,
  },
  ...account,
  ...benefits,
  ...cart,
  ...catalogue,
  ...matchday,
  ...messages,
  ...orders,
  ...payments,
  ...shell,
  ...shop,
  ...startPages,
  ...tickets,
  StartPage: undefined,
  NewsDetailsPage: undefined,
  DiagonalComponents: undefined,
  MembershipBuyingPage: undefined,
});
