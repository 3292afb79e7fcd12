import * as Native from 'expo-splash-screen';
import type { SplashScreen } from './contract';

export const splashScreen: SplashScreen = {
  keep() {
    // Rejects when the picture is gone already, and then there is nothing to keep.
    Native.preventAutoHideAsync().catch(() => {});
  },
  hide: () => Native.hide(),
};
