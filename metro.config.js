const { getDefaultConfig } = require('expo/metro-config');
const { chosenBrand } = require('./scripts/brand');
const { settingNames } = require('./scripts/settings');

const config = getDefaultConfig(__dirname);

// Bundles can read a builder's settings only by names with Expo's prefix.
for (const name of settingNames) {
  if (process.env[name]) process.env[`EXPO_PUBLIC_${name}`] = process.env[name];
}
// The values stand in the built modules: other values, another cache.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

// On a phone the app itself says it, but no guest should read that in a browser. Last, below the list of all files.
if (!process.env.NETWORK_SECRET && process.env.EXPO_PUBLIC_GALLERY !== '1') {
  process.on('exit', () =>
    console.warn('\nNETWORK_SECRET is not set: this build signs its requests with the demo server’s secret.'),
  );
}

/** A release for phones without it reaches nobody. Among the lines of Gradle or Xcode no warning would be seen. */
function needServer(dev, platform) {
  if (dev || platform === 'web' || process.env.SERVER_URL) return;
  throw new Error('SERVER_URL is not set: this build knows no server.');
}

// A build holds only the brand that `BRAND` names.
const record = `@brands/build/records/${chosenBrand()}`;

/** The shell needs `Animated`, and only pages need lists: see `src/platform/AnimatedFlatList`. */
const isListOfAnimated = ({ originModulePath }, name) =>
  /react-native-web.*Animated\.js$/.test(originModulePath) && /Animated(Flat|Section)List$/.test(name);

/** Some entries of redux-saga lead to its CommonJS files and some to its modules, and its core came in twice. */
const asModules = context => ({
  ...context,
  unstable_conditionNames: ['module', ...context.unstable_conditionNames],
});

config.resolver.resolveRequest = (context, name, platform) => {
  if (name === '@brands/build/chosen') return context.resolveRequest(context, record, platform);
  if (isListOfAnimated(context, name)) return { type: 'empty' };
  return context.resolveRequest(/^@?redux-saga/.test(name) ? asModules(context) : context, name, platform);
};

// Modules run when they are first needed, not all before the first page. The second setting lets that count for all
// imports; it asks that no module changes an export after it has run, and none does.
config.transformer.getTransformOptions = async (_, { dev, platform }) => {
  needServer(dev, platform);
  return { transform: { experimentalImportSupport: true, inlineRequires: true } };
};
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = 'false';

// The barcode decoder of browsers is served with the app.
config.resolver.assetExts.push('wasm');

module.exports = config;
