import { defaultTexts } from '@brands/build/texts';
import { config, type Config } from '@/core/config/config';
import { notificationTray } from '@/platform/pushService/notificationTray';
import { overrideTranslations } from '@/core/texts/overrideTranslations';
import { launchTimes } from '../start/launchTimes';

type Changes<Value> = Value extends readonly unknown[]
  ? Value
  : Value extends object
    ? { [Key in keyof Value]?: Changes<Value[Key]> }
    : Value;

/** What a browser test changes in the build, at any depth. A list replaces the build's as a whole. */
export type TestBuild = Changes<Config> & {
  /** The launch picture stays no longer than the start takes. */
  quickLaunch?: boolean;
  /** Whether notifications raise banners. */
  banners?: boolean;
};

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const changed = (base: Record<string, unknown>, changes: object): object => ({
  ...base,
  ...Object.fromEntries(
    Object.entries(changes).map(([key, value]) => {
      const below = base[key];
      return [key, isRecord(below) && isRecord(value) ? changed(below, value) : value];
    }),
  ),
});

/** The last layer of the configuration. */
export function applyTestBuild({ quickLaunch, banners = true, ...settings }: TestBuild = {}) {
  Object.assign(config, changed(config, settings));
  notificationTray.banners = banners;
  if (settings.languagesStack) overrideTranslations({}, defaultTexts);
  if (quickLaunch) Object.assign(launchTimes, { pause: 0, move: 0, drawn: 0 });
}
