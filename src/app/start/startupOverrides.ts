import { readBuildEnvironment } from '@/core/config/buildEnvironment';
import { applyBuildConfig, assembleConfig, config } from '@/core/config/config';
import { namedImages, specificImages } from '@/core/config/specificImages';
import { overrideTranslations } from '@/core/texts/overrideTranslations';
import { ThemeManager } from '@/theme/ThemeManager';
import { baseConfig } from '@brands/base/config';
import { brandBuild } from '@brands/build/chosen';
import { buildConfig, earlyConfig, type Build } from '@brands/build/config';
import { buildNamedImages } from '@brands/build/images';
import { defaultTexts } from '@brands/build/texts';
import { baseTables } from '@brands/shared/baseTables';

export const thisBuild = (): Build => ({ ...brandBuild, texts: defaultTexts });

/**
 * Lays the build over the base, layer by layer. The theme, the texts and the brand are chosen by the lower
 * layers; what the build itself says of them comes too late on purpose.
 */
export function startupOverrides(environment = readBuildEnvironment(), build = thisBuild()) {
  const uiConfigs = { [build.brand]: build.UI_CONFIG };
  const base = baseConfig(environment);
  // Otherwise the next start would give a guest who chose one of the build's languages another.
  const ownLanguages = Object.keys(build.texts);
  const languages = [...new Set([...base.localization.languages, ...ownLanguages])];
  // What `texts` speaks to a guest whose language the build lacks.
  const [defaultLanguage = base.localization.defaultLanguage] = ownLanguages;
  const localization = { ...base.localization, languages, defaultLanguage };
  assembleConfig({ base, override: { ...earlyConfig(build), localization }, uiConfigs });
  ThemeManager.init({
    // A copy: the build's changes are written into it.
    tables: { ...baseTables, [build.brand]: { ...build.theme } },
    defaultTheme: config.appDefaultTheme,
    appTheme: config.appTheme,
    designMode: config.designMode,
  });

  const settings = buildConfig(environment, build);
  ThemeManager.overrideTheme(build.buildTheme);
  overrideTranslations({}, build.texts, settings.languagesStack);
  applyBuildConfig(settings);
  Object.assign(specificImages, build.images);
  Object.assign(namedImages, buildNamedImages);
}
