// The outside services of a phone build. A service's native code is linked only where the build has its keys, because
// some of it starts by itself and crashes without them. The app then asks what is linked (src/platform/realServices).
const { existsSync, readFileSync, statSync } = require('node:fs');
const path = require('node:path');

/**
 * `settings` names what a service needs on each platform that has it. With all of a list it is linked, with none it is
 * left out. The `shared` one may be set without the rest: it is all that the other platform needs.
 */
const services = {
  firebase: {
    settings: { android: ['GOOGLE_SERVICES_JSON'], ios: ['GOOGLE_SERVICES_PLIST'] },
    settingsAreFiles: true,
    packages: [
      '@react-native-firebase/app',
      '@react-native-firebase/messaging',
      '@react-native-firebase/analytics',
      'expo-notifications',
    ],
  },
  facebook: {
    settings: {
      android: ['FACEBOOK_APP_ID', 'FACEBOOK_CLIENT_TOKEN'],
      ios: ['FACEBOOK_APP_ID', 'FACEBOOK_CLIENT_TOKEN'],
    },
    packages: ['react-native-fbsdk-next'],
  },
  google: {
    settings: { android: ['GOOGLE_WEB_CLIENT_ID'], ios: ['GOOGLE_WEB_CLIENT_ID', 'IOS_CLIENT_ID'] },
    shared: 'GOOGLE_WEB_CLIENT_ID',
    packages: ['@react-native-google-signin/google-signin'],
  },
  // iOS hides the beacons' frames from this package.
  bluetooth: { settings: { android: [] }, packages: ['react-native-ble-manager'] },
};

const keyNames = Object.values(services).flatMap(({ settings }) => Object.values(settings).flat());

const platforms = ['android', 'ios'];
const isSet = name => Boolean(process.env[name]);

/** The file that a setting names, if it is there. */
function fileOf(name, root) {
  const file = path.resolve(root, process.env[name] ?? '');
  return statSync(file, { throwIfNoEntry: false })?.isFile() ? process.env[name] : undefined;
}

/** The services that the environment has the keys for. */
const keyedOn = platform =>
  Object.keys(services).filter(name => services[name].settings[platform]?.every(isSet));

const packagesBesides = linked =>
  Object.entries(services).flatMap(([name, { packages }]) => (linked.includes(name) ? [] : packages));

/** A sentence for each setting that is only half there. */
function faultsOn(platform, root) {
  return Object.values(services).flatMap(({ settings, settingsAreFiles, shared }) => {
    const needed = settings[platform] ?? [];
    const given = needed.filter(name => isSet(name) && name !== shared);
    if (given.length === 0) return [];
    return needed.flatMap(name => {
      if (!isSet(name)) return `${given[0]} is set, but ${name} is not: set both or neither.`;
      return settingsAreFiles && !fileOf(name, root)
        ? `${name} names ${process.env[name]}, which is no file.`
        : [];
    });
  });
}

const recordOf = (platform, root) => path.join(root, platform, 'services.json');

/**
 * The services that the native project was generated for. Gradle and CocoaPods may run in another environment than the
 * prebuild did, and must still link just these.
 */
function linkedOn(platform, root) {
  const record = recordOf(platform, root);
  return existsSync(record) ? JSON.parse(readFileSync(record, 'utf8')) : keyedOn(platform);
}

module.exports = { faultsOn, fileOf, keyNames, keyedOn, linkedOn, packagesBesides, platforms, recordOf };
