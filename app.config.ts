import type { ExpoConfig } from 'expo/config';

const face = (fontFamily: string, file: string, weight: number) => ({
  fontFamily,
  fontDefinitions: [{ path: `./assets/fonts/${file}.ttf`, weight }],
});

const config: ExpoConfig = {
  name: 'Feld Raven',
  slug: 'feldraven',
  scheme: 'feldraven',
  version: '3.99.0',
  orientation: 'portrait',
  icon: './assets/images/icon.png',
  platforms: ['android', 'ios', 'web'],
  ios: {
    bundleIdentifier: 'test.feldraven.app',
    supportsTablet: false,
    // The language of the system's own parts in the app, such as the wheel for a date.
    infoPlist: { CFBundleDevelopmentRegion: 'fi', CFBundleLocalizations: ['fi'] },
  },
  android: {
    package: 'test.feldraven.app',
    // Launchers cut it to their own shape: only the middle two thirds are sure to be seen.
    adaptiveIcon: { foregroundImage: './assets/images/adaptiveIcon.png', backgroundColor: '#00eedd' },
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
        // No guest is ever asked, but the package holds code for it, and so the App Store wants a reason.
        motionUsagePermission: 'Liiketietojen avulla sijaintisi päivittyy tarkemmin.',
      },
    ],
    // Android would draw bold text of a font that only the script loads in its own font.
    [
      'expo-font',
      {
        android: {
          fonts: [
            face('Akkurat', 'HankenGrotesk-Regular', 400),
            face('Akkurat Light', 'HankenGrotesk-Light', 300),
            face('HelveticaNeueLTStd-LtCn', 'RobotoCondensed-Regular', 400),
            face('HelveticaNeueLTStd-BdCn', 'RobotoCondensed-Bold', 700),
            face('ROBOTO-regular', 'Roboto-Regular', 400),
          ],
        },
      },
    ],
    'expo-localization',
    ['react-native-maps', { androidGoogleMapsApiKey: process.env.GOOGLE_MAPS_API_KEY }],
    ['./plugins/withServices', { notificationIcon: './assets/images/notificationIcon.png' }],
    './plugins/withPermissions',
    // Newer versions of iOS start only apps that have scenes. Last, or the services' own build properties are lost.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
  ],
};

export default config;
