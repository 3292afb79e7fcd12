import type { SplashScreen } from './contract';

/** The page holds the picture from the start: `public/index.html`. */
export const splashScreen: SplashScreen = {
  keep() {},
  hide: () => document.getElementById('splash')?.remove(),
};
