const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

// Expo's own settings, with the app's packages.
const config = getDefaultConfig(__dirname);
const packages = path.resolve(__dirname, '../../../node_modules');
config.watchFolders = [packages];
config.resolver.nodeModulesPaths = [packages];

// The stack's gestures take this package in where they find it. It would make the floor easier to reach.
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'react-native-reanimated' ? { type: 'empty' } : context.resolveRequest(context, name, platform);

module.exports = config;
