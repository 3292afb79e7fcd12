/*
 * Makes Moravel's theme out of Tavlero's, with shared changes for fonts, a bright accent and
 * tickets, and the brand's own values last. A change to Tavlero's theme therefore reaches this
 * brand wherever nothing here covers it.
 */
import { main } from '@/theme/themeTable';
import { brightAccent } from '@brands/shared/brightAccent';
import { extendTheme } from '@brands/shared/extendTheme';
import { lightTickets } from '@brands/shared/lightTickets';
import { ownFont } from '@brands/shared/ownFont';
import { tavleroTheme } from '@brands/tavlero/theme/theme';

/**
 * The font names must match the families that `app.config.ts` gives to `expo-font`. Titles pair
 * the thin weight with `FONT_BOLD`, since that family is itself the bold cut.
 */
export const moravelTheme = extendTheme(tavleroTheme, ownFont, brightAccent, lightTickets, {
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
});
