import { main } from '@/theme/themeTable';
import type { ThemeChanges } from './extendTheme';

/** A ground for the guest's address in the drawer, where its colour is too near the header's. */
export const addressPlate = (colour: 'COLOR_PRIMARY' | 'COLOR_SECONDARY'): ThemeChanges => ({
  Drawer: {
    EMAIL_PLATE_COLOR: main(colour),
    EMAIL_PLATE_RADIUS: 14,
    EMAIL_PLATE_PADDING_X: main('MARGIN_BASIC'),
    EMAIL_PLATE_PADDING_Y: 3,
  },
});
