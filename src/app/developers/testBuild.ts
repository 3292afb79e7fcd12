import { config, type Config } from '@/core/config/config';
import { layOver, type Changes } from '@/core/helpers/layOver';
import { notificationTray } from '@/platform/pushService/notificationTray';
import type { Brand } from '@brands/build/brandBuilds';
import { launchTimes } from '../start/launchTimes';

/** What a browser test changes in the build, at any depth. A list replaces the build's as a whole. */
export type TestBuild = Changes<Config> & {
  /** As `BRAND` would choose it; the other changes lie over that brand's build. */
  brand?: Brand;
  /** The launch picture stays no longer than the start takes. */
  quickLaunch?: boolean;
  /** Whether notifications raise banners. */
  banners?: boolean;
};

/** The last layer of the configuration. The brand and the texts have been chosen by then. */
export function applyTestBuild({ brand: _brand, quickLaunch, banners = true, ...settings }: TestBuild = {}) {
  Object.assign(config, layOver(config, settings));
  notificationTray.banners = banners;
  if (quickLaunch) Object.assign(launchTimes, { pause: 0, move: 0, drawn: 0 });
}
