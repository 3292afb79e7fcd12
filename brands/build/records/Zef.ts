/*
 * Describes the build that `chosen.ts` exports when `BRAND` isn't set. It brings its own id and
 * its own picture set in place of the shared one.
 */
import { main } from '@/theme/themeTable';
import { extendTheme } from '@brands/shared/extendTheme';
import { messengerIcon } from '@brands/shared/messengerIcon';
import { zefImages } from '@brands/zef/images';
import { zefTheme } from '@brands/zef/theme';
import { zefUiConfig } from '@brands/zef/uiConfig';
import type { BrandBuild } from '../BrandBuild';

/**
 * The inline sections come on top of `zefTheme`, which is passed first so that `MainPage` and
 * `TicketsPage` keep their other keys.
 */
export const brandBuild: BrandBuild = {
  brand: 'Zef',
  applicationId: 'zef',
  UI_CONFIG: zefUiConfig,
  theme: zefTheme,
  buildTheme: extendTheme(zefTheme, messengerIcon, {
    MainPage: {
      ICON_EVENT_MAP_NAME: 'map-marker',
      COLOR_EVENT_FACEBOOKMESSENGER_ICON: main('COLOR_ACCENT'),
    },
    TicketsPage: {
      QR_SIZE_DELIMETER: 2,
      QR_VIEW_PADDING: 20,
      QR_VIEW_OFFSET_TOP: 0,
      TOP_ANIMATION_POSITION: 10,
      TOP_ANIMATION_POSITION_IOS: 5,
      // The accent can't be read on the white form.
      COLOR_TEXT_INPUT: main('COLOR_SECONDARY'),
    },
  }),
  images: zefImages,
};
