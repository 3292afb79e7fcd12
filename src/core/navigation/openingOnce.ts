import { isOnTop } from './isOnTop';
import type { Navigator, ScreenProps } from './Navigator';

/** The navigator for a page's buttons: a second press, while a page is on its way, opens no other. */
export const openingOnce = (page: Pick<ScreenProps, 'navigator' | 'route'>): Navigator => ({
  ...page.navigator,
  push(next) {
    if (isOnTop(page)) page.navigator.push(next);
  },
});
