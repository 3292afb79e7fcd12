// Keeps the native code of services without keys out of the build, where react-native.config.js can't.
const { writeFileSync } = require('node:fs');
const { withDangerousMod, withPlugins, withPodfile, withSettingsGradle } = require('expo/config-plugins');
const { faultsOn, keyedOn, packagesBesides, platforms, recordOf } = require('./services');

const leftOutOn = platform => packagesBesides(keyedOn(platform));

/**
 * A pattern that finds nothing stops the prebuild, as a silent miss would link packages without
 * keys. `$1` in the text stands for the pattern's first group.
 */
function replaceIn(file, pattern, text) {
  if (!pattern.test(file.contents)) throw new Error(`${file.path} has no line like ${pattern}.`);
  file.contents = file.contents.replace(pattern, text);
}

const withCheckedRecord = (config, platform) =>
  withDangerousMod(config, [
    platform,
    step => {
      const { projectRoot } = step.modRequest;
      const faults = faultsOn(platform, projectRoot);
      if (faults.length > 0) throw new Error(faults.join(' '));
      // Written only once no setting is half there. `linkedOn` prefers this record to the
      // environment, so a later native build with other keys links the same services.
      writeFileSync(recordOf(platform, projectRoot), JSON.stringify(keyedOn(platform)));
      return step;
    },
  ]);

/** Expo links its own modules by itself, and on iOS the Facebook and Google packages each bring one. */
const withoutExpoPods = config =>
  withPodfile(config, step => {
    // With no keys at all this names every package in plugins/services.js, the Bluetooth one too,
    // as that has no iOS settings.
    const call = `use_expo_modules!(exclude: ${JSON.stringify(leftOutOn('ios'))})`;
    replaceIn(step.modResults, /use_expo_modules!.*/, call);
    return step;
  });

const withoutExpoProjects = config =>
  withSettingsGradle(config, step => {
    // Goes right above the call that it steers. An exclusion already standing there is replaced,
    // not repeated.
    const exclude = `expoAutolinking.exclude = ${JSON.stringify(leftOutOn('android'))}\n`;
    replaceIn(
      step.modResults,
      /(?:expoAutolinking\.exclude.*\n)?(expoAutolinking\.useExpoModules)/,
      `${exclude}$1`,
    );
    return step;
  });

module.exports = config =>
  withPlugins(config, [
    withoutExpoPods,
    withoutExpoProjects,
    ...platforms.map(platform => [withCheckedRecord, platform]),
  ]);
