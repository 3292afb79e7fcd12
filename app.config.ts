import type { ExpoConfig } from 'expo/config';

const face = (fontFamily: string, file: string, weight: number) => ({
  fontFamily,
  fontDefinitions: [{ path: `./assets/fonts/${file}.ttf`, weight }],
});

/** The languages of `brands/build/texts.ts`, in their order. */
const languages = ['fi'] as const;

/** Why the app asks for a permission. */
const reasons = {
  fi: {
    NSCameraUsageDescription: 'Kameralla luetaan istumapaikkojen ja lippujen koodit.',
    NSLocationWhenInUseUsageDescription: 'Sijainnin avulla tiedämme, missä päin tapahtumaa olet.',
    NSMotionUsageDescription: 'Liiketietojen avulla sijaintisi päivittyy tarkemmin.',
  },
  en: {
    NSCameraUsageDescription: 'The camera reads the codes of seats and tickets.',
    NSLocationWhenInUseUsageDescription: 'Your location tells us where at the event you are.',
    NSMotionUsageDescription: 'Motion data make your location more exact.',
  },
  de: {
    NSCameraUsageDescription: 'Mit der Kamera scannst du die Codes von Sitzplätzen und Tickets.',
    NSLocationWhenInUseUsageDescription: 'Mit deinem Standort wissen wir, wo du beim Event bist.',
    NSMotionUsageDescription: 'Mit Bewegungsdaten wird dein Standort genauer.',
  },
};
const [firstLanguage, ...furtherLanguages] = languages;
const reason = reasons[firstLanguage];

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
    infoPlist: { CFBundleDevelopmentRegion: firstLanguage, CFBundleLocalizations: [...languages] },
  },
  android: {
    package: 'test.feldraven.app',
    // Launchers cut it to their own shape: only the middle two thirds are sure to be seen.
    adaptiveIcon: { foregroundImage: './assets/images/adaptiveIcon.png', backgroundColor: '#00eedd' },
    permissions: ['android.permission.CAMERA', 'android.permission.BLUETOOTH_CONNECT'],
  },
  locales: Object.fromEntries(furtherLanguages.map(code => [code, { ios: reasons[code] }])),
  web: { bundler: 'metro', output: 'single', lang: firstLanguage },
  plugins: [
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-splash-screen',
      { image: './assets/images/logo.png', imageWidth: 200, backgroundColor: '#090520' },
    ],
    [
      'expo-camera',
      {
        cameraPermission: reason.NSCameraUsageDescription,
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: reason.NSLocationWhenInUseUsageDescription,
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        // No guest is ever asked, but the package holds code for it, and so the App Store wants a reason.
        motionUsagePermission: reason.NSMotionUsageDescription,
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
