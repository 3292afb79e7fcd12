import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Feld Raven',
  slug: 'feldraven',
  scheme: 'feldraven',
  version: '3.99.0',
  orientation: 'portrait',
  icon: './assets/images/icon.png',
  platforms: ['android', 'ios', 'web'],
  ios: { bundleIdentifier: 'test.feldraven.app', supportsTablet: false },
  android: {
    package: 'test.feldraven.app',
    permissions: ['android.permission.CAMERA', 'android.permission.BLUETOOTH_CONNECT'],
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-splash-screen',
      { image: './assets/images/logo.png', imageWidth: 200, backgroundColor: '#090520' },
    ],
    [
      'expo-camera',
      {
        cameraPermission: 'Kameralla luetaan istumapaikkojen ja lippujen koodit.',
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'Sijainnin avulla tiedämme, missä päin tapahtumaa olet.',
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        motionUsagePermission: false,
      },
    ],
    'expo-font',
    'expo-localization',
    ['react-native-maps', { androidGoogleMapsApiKey: process.env.GOOGLE_MAPS_API_KEY }],
    ['./plugins/withServices', { notificationIcon: './assets/images/notificationIcon.png' }],
    './plugins/withPermissions',
  ],
};

export default config;
