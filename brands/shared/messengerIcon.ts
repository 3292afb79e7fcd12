import { main } from '@/theme/themeTable';
import type { ThemeChanges } from './extendTheme';

/** No brand's table has this icon of the event's page, so every build adds it. */
export const messengerIcon: ThemeChanges = {
  MainPage: {
    SIZE_EVENT_FACEBOOKMESSENGER_ICON: 28,
    COLOR_EVENT_FACEBOOKMESSENGER_ICON: main('COLOR_PRIMARY'),
    ICON_EVENT_FACEBOOKMESSENGER_NAME: 'facebook-messenger',
    ICON_EVENT_FACEBOOKMESSENGER_LIBRARY: 'MaterialCommunityIcon',
  },
};
