import { main } from '@/theme/themeTable';
import type { ThemeChanges } from './extendTheme';

/** For brands whose table says nothing of the text under an event's picture: it is like a venue's. */
export const eventInfoText: ThemeChanges = {
  MainPage: {
    COLOR_EVENT_LONG_DESCRIPTION: main('COLOR_SECONDARY'),
    FONT_SIZE_EVENT_LONG_DESCRIPTION: main('FONT_SIZE_PAGE_CONTENT'),
    FONT_WEIGHT_EVENT_LONG_DESCRIPTION: main('FONT_WEIGHT_THIN'),
  },
};
