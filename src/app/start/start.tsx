import { registerRootComponent } from 'expo';
import { Platform } from 'react-native';
import { announceMissingSettings, readBuildEnvironment } from '@/core/config/buildEnvironment';
import { config } from '@/core/config/config';
import { texts } from '@/core/texts/texts';
import { PushNotificationService } from '@/features/notifications/service/PushNotificationService';
import { setAppFacts } from '@/platform/appFacts';
import { splashScreen } from '@/platform/splashScreen/splashScreen';
import { loadFonts } from '@/theme/fonts';
import { heedMotionSetting } from '@/ui/animationDriver';
import type { Build } from '@brands/build/config';
import { loadSecondScript, useSecondScript } from '../secondScript/loadSecondScript';
import { createAppStore } from '../store/createAppStore';
import { AppRoot } from './AppRoot';
import { keepUp } from './catchUp';
import { startupOverrides, thisBuild } from './startupOverrides';

/** The bundler leaves these out of guests' builds, which an import would not let it do. */
const developerTools: typeof import('../developers/developerTools') | null =
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  process.env.EXPO_PUBLIC_GALLERY === '1' ? require('../developers/developerTools') : null;

export function start() {
  splashScreen.keep();
  if (developerTools) developerTools.chooseBuild(startBuild);
  else startBuild(thisBuild());
}

/**
 * Starts the app, from top to bottom: first the build's layers land, then the store is made, whose first
 * values copy the configuration, and last the pages are drawn.
 */
function startBuild(build: Build) {
  const environment = readBuildEnvironment();
  startupOverrides(environment, build);
  setAppFacts({
    text: key => texts[key],
    apiUrl: () => config.apiUrl,
  });
  heedMotionSetting();
  developerTools?.readTestBuild();
  // Phones keep the first font that a text was drawn with. In browsers the fonts can come later.
  const fonts = Platform.OS === 'web' ? null : loadFonts();
  if (process.env.EXPO_PUBLIC_GALLERY === '1' && registerGallery()) return;

  const store = createAppStore();
  // Not a component's: a message can wake a closed app that draws nothing.
  const pushes = new PushNotificationService();
  keepUp(store);
  developerTools?.holdOpen(store);
  registerRootComponent(() => <AppRoot store={store} fonts={fonts} pushes={pushes} />);
  announceMissingSettings(environment);
}

/** Only builds for developers hold the gallery; the bundler leaves it out of all others. */
function registerGallery() {
  if (Platform.OS !== 'web' || !location.hash.startsWith('#gallery/')) return false;
  splashScreen.hide();
  void loadSecondScript();
  registerRootComponent(GalleryRoot);
  return true;
}

function GalleryRoot() {
  const gallery = useSecondScript()?.gallery;
  return gallery && <gallery.Gallery address={location.hash} />;
}
