import { registerRootComponent } from 'expo';
import { announceMissingSettings, readBuildEnvironment } from '@/core/config/buildEnvironment';
import { splashScreen } from '@/platform/splashScreen/splashScreen';
import { loadFonts } from '@/theme/fonts';
import { createAppStore } from '../store/createAppStore';
import { AppRoot } from './AppRoot';
import { startupOverrides } from './startupOverrides';

/**
 * Starts the app, from top to bottom: first the build's layers land, then the store is made, whose first
 * values copy the configuration, and last the pages are drawn.
 */
export function start() {
  splashScreen.keep();
  const environment = readBuildEnvironment();
  startupOverrides(environment);
  const store = createAppStore();
  const fonts = loadFonts();
  registerRootComponent(() => <AppRoot store={store} fonts={fonts} />);
  announceMissingSettings(environment);
}
