import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Feld Raven',
  slug: 'feldraven',
  scheme: 'feldraven',
  version: '3.99.0',
  orientation: 'portrait',
  platforms: ['android', 'ios', 'web'],
  ios: { bundleIdentifier: 'test.feldraven.app', supportsTablet: false },
  android: { package: 'test.feldraven.app' },
  web: { bundler: 'metro', output: 'single' },
  plugins: ['expo-secure-store', 'expo-splash-screen', 'expo-font', 'expo-localization'],
};

export default config;
