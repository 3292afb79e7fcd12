// Sets the native projects up for the services that the build has keys for.
const path = require('node:path');
const { withPlugins } = require('expo/config-plugins');
const { fileOf, keyedOn, platforms } = require('./services');
const withLinking = require('./withLinking');
const withScriptForPushes = require('./withScriptForPushes');

const { env } = process;
const root = path.join(__dirname, '..');

/** The packages' plugins change both platforms, and some fail on the one without keys: that one gets its steps back. */
function withPluginsOf(service, config, plugins) {
  const without = platforms.filter(platform => !keyedOn(platform).includes(service));
  const kept = Object.fromEntries(without.map(platform => [platform, { ...config.mods?.[platform] }]));
  const changed = withPlugins(config, plugins);
  return { ...changed, mods: { ...changed.mods, ...kept } };
}

// What Firebase may collect, and the channel of the notifications that it shows itself, stand in firebase.json.
function withFirebase(config, { notificationIcon }) {
  config.android.googleServicesFile = fileOf('GOOGLE_SERVICES_JSON', root);
  config.ios.googleServicesFile = fileOf('GOOGLE_SERVICES_PLIST', root);
  return withPluginsOf('firebase', config, [
    // Its pods have to be static frameworks, and those don't go with Swift packages.
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    [
      'expo-build-properties',
      { ios: { useFrameworks: 'static', forceStaticLinking: ['RNFBApp', 'RNFBMessaging', 'RNFBAnalytics'] } },
    ],
    withScriptForPushes,
    ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
    // Also without keys, or Expo would run it unasked and claim the push entitlement.
    ['expo-notifications', { icon: notificationIcon, enableBackgroundRemoteNotifications: true }],
  ]);
}

function withFacebook(config) {
  if (!env.FACEBOOK_APP_ID) return config;
  const options = {
    appID: env.FACEBOOK_APP_ID,
    clientToken: env.FACEBOOK_CLIENT_TOKEN,
    displayName: config.name,
    scheme: `fb${env.FACEBOOK_APP_ID}`,
    isAutoInitEnabled: true,
    autoLogAppEventsEnabled: false,
    advertiserIDCollectionEnabled: false,
  };
  return withPluginsOf('facebook', config, [['react-native-fbsdk-next', options]]);
}

/** Android needs nothing set up. On iOS Google comes back by the client's id, read backwards. */
function withGoogle(config) {
  if (!keyedOn('ios').includes('google')) return config;
  if (!env.IOS_CLIENT_ID.endsWith('.apps.googleusercontent.com')) {
    throw new Error('IOS_CLIENT_ID has to end in ".apps.googleusercontent.com".');
  }
  const iosUrlScheme = env.IOS_CLIENT_ID.split('.').reverse().join('.');
  return withPlugins(config, [['@react-native-google-signin/google-signin', { iosUrlScheme }]]);
}

// Later plugins' steps run earlier: half a setting is named before a package stumbles over it.
module.exports = (config, options) =>
  withPlugins(config, [[withFirebase, options], withFacebook, withGoogle, withLinking]);
