import { buildConfig, earlyConfig } from '@brands/build/config';
import { buildTheme } from '@brands/build/theme';
import { baseConfig } from '@brands/base/config';
import { themeTables } from '@brands/shared/themeTables';
import { uiConfigs } from '@brands/uiConfigs';
import { readBuildEnvironment } from '@/core/config/buildEnvironment';
import { applyBuildConfig, assembleConfig, config } from '@/core/config/config';
import { defaultTexts, overrideTranslations } from '@/core/texts/overrideTranslations';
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
  const languages = build.languagesStack ?? config.languagesStack;
  overrideTranslations(defaultTexts(languages), defaultTexts(languages), languages);
  applyBuildConfig(build);
}
