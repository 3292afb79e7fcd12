import type { SplashScreen } from './contract';

/** A browser shows the page itself while it loads. */
export const splashScreen: SplashScreen = { keep() {}, hide() {} };
