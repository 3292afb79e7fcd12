import { isOnTop } from '@/core/navigation/isOnTop';
import type { Navigator, ScreenProps } from '@/core/navigation/Navigator';

/** The navigator for a front page: a second press, while a page is on its way, opens no other. */
export const openingOnce = (page: Pick<ScreenProps, 'navigator' | 'route'>): Navigator => ({
  ...page.navigator,
  push: next => isOnTop(page) && page.navigator.push(next),
});
