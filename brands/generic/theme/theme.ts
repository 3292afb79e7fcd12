import { main, type ThemeTable } from '@/theme/themeTable';
import { account } from './account';
import { benefits } from './benefits';
import { cart } from './cart';
import { catalogue } from './catalogue';
import { messages } from './messages';
import { orders } from './orders';
import { payments } from './payments';
import { shell } from './shell';
import { shop } from './shop';
import { startPages } from './startPages';
import { tickets } from './tickets';

/** The values that hold wherever a brand has none of its own. */
export const genericTheme: ThemeTable = {
  MAIN: {
    FONT_IOS: 'ROBOTO-regular',
    FONT_ANDROID: 'Roboto',
    FONT_WEIGHT_BOLD: '900',
    FONT_WEIGHT_MEDIUM: '500',
    FONT_WEIGHT_THIN: '100',
    FONT_SIZE_PAGE_TITLE: 20,
    FONT_SIZE_PAGE_DESCRIPTION: 14,
    FONT_SIZE_PAGE_CONTENT: 16,
    FONT_SIZE_IMAGE_TITLE: 34,
    FONT_SIZE_IMAGE_CONTENT: 16,
    FONT_SIZE_LIST_ITEM_TITLE: 22,
    FONT_SIZE_LIST_ITEM_CONTENT: 14,
    FONT_SIZE_LINK: 16,
    FONT_SIZE_INPUT: 16,
    FONT_SIZE_PAGE_ERROR: 16,
    COLOR_PRIMARY: '#fff',
    COLOR_SECONDARY: '#020054',
    COLOR_ACCENT: '#f60087',
    COLOR_BUTTON_RIPPLE: '#d30089',
    COLOR_SEPARATION: '#eee',
    MARGIN_BASIC: 12,
    HEIGHT_MINIMIZED_BARS: 60,
    HEIGHT_TOOLBAR: 56,
    COLOR_STATUS_BAR: main('COLOR_ACCENT'),
    COLOR_APP_BACKGROUND: main('COLOR_SECONDARY'),
    BACKGROUND_COLOR_NAV_BAR: main('COLOR_ACCENT'),
    FONT_LIGHT: '',
    FONT_BOLD: '',
    INPUT_HEIGHT_IOS: 50,
  },
  ...account,
  ...benefits,
  ...cart,
  ...catalogue,
  ...messages,
  ...orders,
  ...payments,
  ...shell,
  ...shop,
  ...startPages,
  ...tickets,
};
