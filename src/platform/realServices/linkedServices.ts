/* eslint-disable @typescript-eslint/no-require-imports -- most of these packages throw when they load without their native code */
import { TurboModuleRegistry } from 'react-native';
import type { LinkedServices } from './contract';

/**
 * The native module that shows a service to be in the build. The keys decide that: see `plugins/services.js`. The card
 * terminal's SDK has none: it is there when somebody has linked it.
 */
const nativeModules = {
  firebase: 'NativeRNFBTurboApp',
  facebook: 'FBAppEventsLogger',
  google: 'RNGoogleSignin',
  bluetooth: 'BleManager',
  cardPayment: 'NetsSdk',
};
type Service = keyof typeof nativeModules;

const isLinked = (service: Service) => TurboModuleRegistry.get(nativeModules[service]) != null;

/** Asks and loads at the first call, and keeps the answer. */
function ifLinked<Adapter>(service: Service, load: () => Adapter) {
  let answer: { adapter: Adapter | undefined } | undefined;
  return () => (answer ??= { adapter: isLinked(service) ? load() : undefined }).adapter;
}

export const linkedServices: LinkedServices = {
  push: ifLinked('firebase', () => require('./push/firebasePush').createFirebasePush()),
  database: ifLinked('firebase', () =>
    require('./database/firebaseDatabase').createFirebaseDatabase(require('./firebaseApp').firebaseApp()),
  ),
  bluetooth: ifLinked('bluetooth', () => require('./beacons/bleBluetooth').bleBluetooth),
  beaconRanging: ifLinked('bluetooth', () => require('./beacons/bleRanging').bleRanging),
  firebaseAuth: ifLinked('firebase', () => require('./signIn/firebaseAuth').firebaseAuth),
  firebaseAnalytics: ifLinked('firebase', () => require('./analytics/firebaseAnalytics').firebaseAnalytics),
  facebookEvents: ifLinked('facebook', () => require('./analytics/facebookEvents').facebookEvents),
  facebookLogin: ifLinked('facebook', () => require('./signIn/facebookLogin').facebookLogin),
  googleSignIn: ifLinked('google', () => require('./signIn/googleSignIn').googleSignIn),
  cardPayment: ifLinked('cardPayment', () => require('./cardPayment/netsSdk').createNetsSdk()),
  hasFirebase: () => isLinked('firebase'),
};
