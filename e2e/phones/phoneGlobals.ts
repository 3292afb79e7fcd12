import { readFileSync } from 'node:fs';
import { nativeModule, type NativeModule } from './nativeModule';
import { expoModules, NativeObject, turboModules, type Outside } from './nativeModules';
import type { NativeViews } from './NativeViews';
import type { serviceModules } from './services';

/** Modules of the system that only developers' tools need, and Expo's, which don't come in this way. */
const NO_TURBO_MODULE = /^Expo|^EX|LogBox|Blob|LocalStorage|SQLite|Performance|IntersectionObs|MutationObs/;
const NO_EXPO_MODULE = /Go$|Updates|DevLauncher|NativeModulesProxy|JSLogger|Observe/;
/**
 * Without services these modules are absent, not silent, so the app can tell that they are
 * missing.
 */
const SERVICES = /RNFB|FBApp|RNGoogleSignin|Ble|NetsSdk/;
const EXPO_SERVICES = /Notification|PushToken|Badge|TopicSub/;

/**
 * Read from the installed package, because the animations' packages compare their JavaScript with
 * the native version. The path is relative, so the tests must run from the project's root.
 */
const versionOf = (name: string): string =>
  JSON.parse(readFileSync(`node_modules/${name}/package.json`, 'utf8')).version;

/** Makes each module once, when it is first asked for. */
function modules(own: Record<string, NativeModule>, isAbsent: (name: string) => boolean) {
  const made: Record<string, NativeModule> = {};
  return new Proxy(made, {
    // A module in `own` wins over the patterns, which is how services come in although SERVICES
    // matches their names. Once made, a module stays the same object for later readers.
    get: (_, name) =>
      typeof name === 'symbol' || (!(name in own) && isAbsent(name))
        ? undefined
        : (made[name] ??= own[name] ?? nativeModule()),
  });
}

/** The animations' own thread. Nothing runs there: what it shares with the app keeps its first value. */
const worklets = new Proxy(
  nativeModule({
    getStaticFeatureFlag: () => false,
    // `getSync` is an accessor so that writing to it does nothing. With a getter alone, the write
    // would throw in strict code.
    createShareable: (_thread: number, value: unknown) =>
      Object.defineProperty({}, 'getSync', { get: () => () => value, set() {} }),
  }),
  {
    // Values needn't be packed for another thread, so each of these methods returns what it was
    // given. Other names go on to the module above.
    get: (own, name: string) =>
      name.startsWith('createSerializable') ? (value: unknown) => value : own[name],
  },
);

/** All that a phone gives to a bundle besides the language itself. */
export function phoneGlobals(
  outside: Outside,
  views: NativeViews,
  services: ReturnType<typeof serviceModules> | null,
) {
  // Services come last and replace a module of the same name.
  const expo = { ...expoModules(outside), ...services?.expo };
  // Gives every Expo module a subscription that can be removed, where the default answer would be
  // undefined. A module's own `addListener` goes before it.
  const listened = { addListener: () => ({ remove() {} }) };
  return {
    queueMicrotask,
    TextEncoder,
    atob,
    btoa,
    nativePerformanceNow: () => performance.now(),
    // Levels 2 and up are warnings and errors, and count as faults. A plain log has level 1 or
    // less and is dropped.
    nativeLoggingHook: (text: string, level: number) => void (level > 1 && outside.fail(text)),
    HermesInternal: {
      // Makes React Native keep the engine's own promises instead of bringing in its replacement.
      hasPromise: () => true,
      enablePromiseRejectionTracker() {},
      getRuntimeProperties: () => ({}),
    },

    RN$Bridgeless: true,
    RN$useAlwaysAvailableJSErrorHandling: false,
    RN$registerCallableModule() {},
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    nativeFabricUIManager: views.manager,
    __nativeComponentRegistry__hasComponent: () => true,
    nativeModuleProxy: modules(
      { ...turboModules(outside), ...services?.turbo },
      name => NO_TURBO_MODULE.test(name) || SERVICES.test(name),
    ),

    __workletsModuleProxy: worklets,
    __reanimatedModuleProxy: nativeModule(),
    _WORKLETS_VERSION_CPP: versionOf('react-native-worklets'),
    _REANIMATED_VERSION_CPP: versionOf('react-native-reanimated'),

    expo: {
      EventEmitter: NativeObject,
      NativeModule: NativeObject,
      SharedObject: NativeObject,
      SharedRef: NativeObject,
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
      modules: modules(
        Object.fromEntries(
          Object.entries(expo).map(([name, own]) => [name, nativeModule({ ...listened, ...own })]),
        ),
        name => NO_EXPO_MODULE.test(name) || (!services && EXPO_SERVICES.test(name)),
      ),
    },
  };
}
