require('react-native-gesture-handler/jestSetup');

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@/platform/secretBox/secretBox', () => require('@/platform/secretBox/secretBox.fake'));
jest.mock('@/platform/position/position', () => require('@/platform/position/position.fake'));
jest.mock('@/platform/connectivity/connectivity', () => require('@/platform/connectivity/connectivity.fake'));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-maps', () => ({
  __esModule: true,
  default: 'MapView',
  Marker: 'Marker',
  Callout: 'Callout',
}));
// Fonts count as loaded, so that icons are drawn at once.
jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));
// As the start does.
require('@/platform/appFacts').appFacts.text = key => require('@texts/fi').fi[key];
