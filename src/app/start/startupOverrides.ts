import { buildConfig, earlyConfig } from '@brands/build/config';
import { buildImages, buildNamedImages } from '@brands/build/images';
import { defaultTexts } from '@brands/build/texts';
import { buildTheme } from '@brands/build/theme';
import { baseConfig } from '@brands/base/config';
import { baseImages } from '@brands/base/images';
import { themeTables } from '@brands/shared/themeTables';
import { uiConfigs } from '@brands/uiConfigs';
import { readBuildEnvironment } from '@/core/config/buildEnvironment';
import { applyBuildConfig, assembleConfig, config } from '@/core/config/config';
import { namedImages, specificImages } from '@/core/config/specificImages';
import { overrideTranslations } from '@/core/texts/overrideTranslations';
import { ThemeManager } from '@/theme/ThemeManager';

/**
 * Lays the build over the base, layer by layer. The theme, the texts and the brand are chosen by the lower
 * layers; what the build itself says of them comes too late on purpose.
 */
export function startupOverrides(environment = readBuildEnvironment()) {
  assembleConfig({ base: baseConfig(environment), override: earlyConfig, uiConfigs });
  ThemeManager.init({
    tables: { ...themeTables },
    defaultTheme: config.appDefaultTheme,
    appTheme: config.appTheme,
    designMode: config.designMode,
  });

  const build = buildConfig(environment);
  ThemeManager.overrideTheme(buildTheme);
  overrideTranslations({}, defaultTexts, build.languagesStack);
  applyBuildConfig(build);
  Object.assign(specificImages, baseImages, buildImages);
  Object.assign(namedImages, buildNamedImages);
}
