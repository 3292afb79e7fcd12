const { getDefaultConfig } = require('expo/metro-config');
const { chosenBrand } = require('./scripts/brand');

const config = getDefaultConfig(__dirname);

// What a builder sets in the environment. Bundles can read such values only by names with Expo's prefix.
const names = [
  'SERVER_URL',
  'NETWORK_SECRET',
  'TAVLERO_DOMAIN_REFERENCE',
  'NETS_MERCHANT_ID',
  'NETS_IS_TEST_MODE',
  'GCM_SENDER_ID',
  'IOS_CLIENT_ID',
  'GOOGLE_WEB_CLIENT_ID',
  'GOOGLE_MAPS_API_KEY',
  'E2E',
];
for (const name of names) {
  if (process.env[name]) process.env[`EXPO_PUBLIC_${name}`] = process.env[name];
}
// The values stand in the built modules: other values, another cache.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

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
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = 'false';

// The barcode decoder of browsers is served with the app.
config.resolver.assetExts.push('wasm');

module.exports = config;
