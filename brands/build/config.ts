import type { BuildEnvironment } from '@/core/config/buildEnvironment';
import type { Config } from '@/core/config/config';
import type { TextContent } from '@/core/texts/texts';
import { baseConfig } from '../base/config';
import type { BrandBuild } from './BrandBuild';

export type Build = BrandBuild & { texts: TextContent };

/** Settings that must hold before the theme and the texts are chosen. `designMode` would be one of them. */
export const earlyConfig = ({ brand, texts }: Build): Partial<Config> => ({
  appTheme: brand,
  languagesStack: Object.keys(texts),
});

/** What the build lays over the layers below. A switch that is to differ from the base's goes at its end. */
export function buildConfig(environment: BuildEnvironment, build: Build): Partial<Config> {
  // These four stay as the layers below have them.
  const {
    app: _a,
    paymentMethods: _p,
    localization: _l,
    netsPayEnabled: _n,
    ...settings
  } = baseConfig(environment);
  return {
    ...settings,
    ...earlyConfig(build),
    tavleroApplicationId: build.applicationId ?? settings.tavleroApplicationId,
    ...build.addresses,
    UI_CONFIG: build.UI_CONFIG,
  };
}
