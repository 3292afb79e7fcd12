/*
 * Supplies the native modules for Firebase, Facebook, notifications and the card terminal as plain
 * objects, grouped by how the app looks them up: turbo or expo. Some write their calls into the
 * shared list, where a test can search for them, and others give fixed answers. The terminal
 * reports through events, by way of send.
 */
import { exchange } from '../../demo/testClient';
import { nativeModule, type NativeModule } from './nativeModule';

const firebaseOptions = {
  apiKey: 'key',
  appId: '1:1:android:1',
  projectId: 'demo',
  messagingSenderId: '1',
  databaseURL: 'http://localhost:9?ns=demo',
};

/** Sends an event to the app. */
export type Send = (event: string, payload?: object) => void;

/** The card terminal's SDK, with a guest who always pays. */
const cardTerminal = (send: Send) =>
  nativeModule({
    // The event waits for a later turn, so start has returned to its caller before the app hears
    // of it.
    start: () => setTimeout(send, 0, 'NetsSdkStart'),
    // With an id, the success address is posted to first and the event follows once that has been
    // answered, so the server knows of the payment before the app does. An empty id sends the
    // error event and posts nothing. If the exchange throws, neither event goes out.
    async buildTransactionInfo(id: string, success: string) {
      if (id) await exchange('POST', success);
      send(id ? 'NetsSdkSuccess' : 'NetsSdkError');
    },
  });

/**
 * The native modules that a build with all keys and the card terminal's SDK has besides. `calls` notes what the services
 * are told.
 */
export function serviceModules(calls: string[], send: Send) {
  // A call of logEvent with 'open' and { a: 1 } on Firebase is noted as Firebase.logEvent
  // ["open",{"a":1}]. The promise resolves to nothing.
  const noting = (service: string, methods: string[]): NativeModule =>
    nativeModule(
      Object.fromEntries(
        methods.map(name => [
          name,
          async (...args: unknown[]) => void calls.push(`${service}.${name} ${JSON.stringify(args)}`),
        ]),
      ),
    );
  // The package copies a module's own methods.
  const silent = (...methods: string[]) => Object.fromEntries(methods.map(name => [name, () => {}]));
  // Asking for the permission and looking it up give the same answer, so no test has to answer a
  // question about it.
  const permission = async () => ({ granted: true, canAskAgain: true });
  return {
    turbo: {
      NativeRNFBTurboApp: nativeModule({
        getConstants: () => ({
          NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: firebaseOptions }],
          FIREBASE_RAW_JSON: '{}',
        }),
        ...silent('eventsNotifyReady', 'eventsAddListener', 'eventsRemoveListener'),
        ...silent('addListener', 'removeListeners'),
      }),
      NativeRNFBTurboMessaging: nativeModule({
        getConstants: () => ({ isRegisteredForRemoteNotifications: true }),
        getToken: async () => 'token',
        ...silent('signalBackgroundMessageHandlerSet', 'completeNotificationProcessing'),
      }),
      NativeRNFBTurboAnalytics: noting('Firebase', ['logEvent', 'setUserId']),
      FBAppEventsLogger: noting('Facebook', ['logEvent']),
      NetsSdk: cardTerminal(send),
    },
    expo: {
      ExpoNotificationPermissionsModule: {
        getPermissionsAsync: permission,
        requestPermissionsAsync: permission,
      },
      ExpoNotificationScheduler: noting('notifications', ['scheduleNotificationAsync']),
      ExpoNotificationChannelManager: { setNotificationChannelAsync: async () => ({}) },
    },
  };
}
