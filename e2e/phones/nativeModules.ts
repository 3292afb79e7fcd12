/*
 * Answers for the native side of a phone with plain JavaScript. `turboModules` and `expoModules`
 * each return a record of modules by name, which `phoneGlobals` puts before the bundle. What is
 * stored or animated lives in closures made anew by each call, so phones share none of it.
 * Requests really go out, to the server in `Outside`, while dialogs and exceptions are handed to
 * the test through its callbacks.
 */
import { randomUUID } from 'node:crypto';
import { EventEmitter } from 'node:events';
import { exchange } from '../../demo/testClient';
import { NATIVE_OBJECT, nativeModule, type Callback } from './nativeModule';
import { WINDOW } from './NativeViews';

/** The address that the phones' bundles are built with. Here it leads to a test's own demo server. */
const BUILT_IN = 'http://demo.test';

/**
 * Serves as both window and screen. The density agrees with the scale: 3 × 160 = 480.
 */
const display = { ...WINDOW, scale: 3, fontScale: 1, densityDpi: 480 };

/** An alert of the system's, with what its buttons do. */
export type Dialog = { message: string; buttons: Map<string, () => void> };

/** The phone's settings, and what its native side hands to a test. */
export type Outside = {
  /**
   * Takes the place of the built-in address in each request.
   */
  serverUrl: string;
  /**
   * Answers the question about reduced motion on both systems.
   */
  lessMotion: boolean;
  /**
   * Gets each alert as it opens. The app hears nothing until one of the dialog's button functions
   * is called.
   */
  show: (dialog: Dialog) => void;
  fail: (fault: string) => void;
};

/**
 * Keeps strings in memory for one phone. A key that isn't there is read as null, and the pairs
 * come back in the order of the keys asked for.
 */
function deviceStore() {
  const kept = new Map<string, string>();
  // The callback's first value is the error, so null means success. The timer lets the call return
  // before its answer comes, as with a real device.
  const answer = (tell: Callback, value?: unknown) => void setTimeout(tell, 0, null, value);
  return nativeModule({
    multiGet: (keys: string[], tell: Callback) =>
      answer(
        tell,
        keys.map(key => [key, kept.get(key) ?? null]),
      ),
    multiSet(pairs: [string, string][], tell: Callback) {
      for (const [key, value] of pairs) kept.set(key, value);
      answer(tell);
    },
    multiRemove(keys: string[], tell: Callback) {
      for (const key of keys) kept.delete(key);
      answer(tell);
    },
    getAllKeys: (tell: Callback) => answer(tell, [...kept.keys()]),
  });
}

/**
 * The keys are the names under which the app sends the texts, and the numbers are what it gets
 * back to tell the buttons apart.
 */
const androidButtons = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };
type AndroidDialog = { message: string } & Partial<Record<keyof typeof androidButtons, string>>;
type IosDialog = { message: string; buttons: Record<string, string>[] };

const dialogModules = (show: Outside['show']) => ({
  DialogManagerAndroid: nativeModule({
    getConstants: () => ({ buttonClicked: 'clicked', dismissed: 'dismissed', ...androidButtons }),
    showAlert({ message, ...texts }: AndroidDialog, _fail: Callback, tell: Callback) {
      const buttons: Dialog['buttons'] = new Map();
      // Goes by the known buttons and not by what was sent, so other settings of the alert make no
      // button. With buttonPositive "OK" and buttonNegative "Peruuta", pressing "Peruuta" tells
      // the app ("clicked", -2).
      for (const [name, key] of Object.entries(androidButtons)) {
        const text = texts[name as keyof typeof androidButtons];
        if (text) buttons.set(text, () => tell('clicked', key));
      }
      show({ message, buttons });
    },
  }),
  AlertManager: nativeModule({
    alertWithArgs({ message, buttons }: IosDialog, tell: Callback) {
      // Each button is a record from its key to its text: [{ 0: "Peruuta" }, { 1: "Poista" }]
      // becomes two pairs, and "Poista" answers 1. Keys come out of the record as strings, so they
      // are made numbers again for the app.
      const texts = buttons.flatMap(button => Object.entries(button));
      show({ message, buttons: new Map(texts.map(([key, text]) => [text, () => tell(Number(key))])) });
    },
  }),
});

type AnimationSettings = {
  type: string;
  toValue?: number;
  initialVelocity: number;
  restSpeedThreshold: number;
  restDisplacementThreshold: number;
};

/** Each animation is at its end after a moment. */
function animations() {
  // The last value of each animated node, which is where its next animation begins.
  const values = new Map<number, number>();
  const keep = (node: number, value: number) => void values.set(node, value);

  /** Android leaves a spring that may count as at rest in its first frame where it begins. */
  const endOf = (from: number, { type, toValue = from, ...spring }: AnimationSettings) =>
    type === 'spring' &&
    Math.abs(spring.initialVelocity) <= spring.restSpeedThreshold &&
    Math.abs(toValue - from) <= spring.restDisplacementThreshold
      ? from
      : toValue;

  // The batching method is listed as undefined on purpose. If it were left out, `nativeModule`
  // would offer a function that does nothing, and operations sent through it would be lost.
  return nativeModule({
    queueAndExecuteBatchedOperations: undefined,
    // Nodes without a value are passed over, but a value of 0 is kept.
    createAnimatedNode: (node: number, { value }: { value?: number }) => value != null && keep(node, value),
    setAnimatedNodeValue: keep,
    startAnimatingNode(_id: number, node: number, settings: AnimationSettings, tell: Callback) {
      // With both thresholds at 0.001 and no velocity, a spring from 0 to 1 ends at 1, but one
      // from 0 to 0.0005 stays at 0. Without a `toValue` the node stays where it is.
      const value = endOf(values.get(node) ?? 0, settings);
      // Stored before the callback is told, so an animation started within those 30 milliseconds
      // already begins from this end.
      keep(node, value);
      setTimeout(tell, 30, { finished: true, value });
    },
  });
}

type ErrorReport = { message: string; stack: { methodName: string; lineNumber: number }[] };

/** React Native's own modules, and those of packages that are made like them. */
export const turboModules = ({ lessMotion, show, fail }: Outside) => ({
  PlatformConstants: nativeModule({
    // Android's and iOS's constants lie in one record, so the same module serves both kinds of
    // phone.
    getConstants: () => ({
      reactNativeVersion: { major: 0, minor: 86, patch: 3 },
      Version: 35,
      osVersion: '18.0',
      interfaceIdiom: 'phone',
      ...NATIVE_OBJECT,
    }),
  }),
  DeviceInfo: nativeModule({ getConstants: () => ({ Dimensions: { window: display, screen: display } }) }),
  AppState: nativeModule({ getConstants: () => ({ initialAppState: 'active' }) }),
  SourceCode: nativeModule({ getConstants: () => ({ scriptURL: 'http://localhost/index.bundle' }) }),
  NativeMicrotasksCxx: nativeModule({ queueMicrotask }),
  ExceptionsManager: nativeModule({
    reportException({ message, stack }: ErrorReport) {
      // The log has it already.
      if (message.startsWith('console.error')) return;
      // Five frames are enough to find the place and keep the fault on one line, as in "x is not a
      // function render:10 update:42".
      const frames = stack.slice(0, 5).map(({ methodName, lineNumber }) => `${methodName}:${lineNumber}`);
      fail([message, ...frames].join(' '));
    },
  }),
  SettingsManager: nativeModule({ getConstants: () => ({ settings: {} }) }),
  RNCAsyncStorage: deviceStore(),
  // Android's and iOS's, as those of the animations below.
  AccessibilityInfo: nativeModule({ isReduceMotionEnabled: (tell: Callback) => tell(lessMotion) }),
  AccessibilityManager: nativeModule({ getCurrentReduceMotionState: (tell: Callback) => tell(lessMotion) }),
  NativeAnimatedModule: animations(),
  NativeAnimatedTurboModule: animations(),
  ImageLoader: nativeModule({
    // Written out because `nativeModule` answers with a promise only for names that end in Async,
    // and these have to give one.
    queryCache: async () => ({}),
    prefetchImage: async () => true,
    prefetchImageWithMetadata: async () => true,
  }),
  IntentAndroid: nativeModule({ getInitialURL: async () => null }),
  LinkingManager: nativeModule({ getInitialURL: async () => null }),
  RNGestureHandlerModule: nativeModule({ install: () => true }),
  ...dialogModules(show),
});

/** The base of the classes that Expo's modules bring. */
export class NativeObject {
  /**
   * Each object has its own listeners, so an event reaches only those added to the object that
   * emits it.
   */
  private readonly emitter = new EventEmitter();
  addListener(name: string, listener: Callback) {
    this.emitter.on(name, listener);
    return { remove: () => this.emitter.off(name, listener) };
  }
  removeListener(name: string, listener: Callback) {
    this.emitter.off(name, listener);
  }
  removeAllListeners(name: string) {
    this.emitter.removeAllListeners(name);
  }
  emit(name: string, ...payload: unknown[]) {
    this.emitter.emit(name, ...payload);
  }
}

/**
 * Makes the two classes from which the app builds a request. The request fills the response it was
 * constructed with, so both must come from the same call.
 */
function network(serverUrl: string) {
  class NativeResponse extends NativeObject {
    /**
     * Set when `start` is done. Status, headers and text can't be read before that.
     */
    answer!: Awaited<ReturnType<typeof exchange>>;
    get status() {
      return this.answer.status;
    }
    get _rawHeaders() {
      return Object.entries(this.answer.headers);
    }
    /**
     * The whole text has come with the answer, so there is no stream to follow or to cancel.
     */
    text = async () => this.answer.text;
    cancelStreaming() {}
  }
  class NativeRequest {
    constructor(private readonly response: NativeResponse) {}
    async start(url: string, options: { method: string; headers: [string, string][] }, body?: Uint8Array) {
      // Only the built-in address is exchanged: its `/login` becomes the demo server's `/login`,
      // and a URL elsewhere stays as it is.
      const address = url.replace(BUILT_IN, serverUrl);
      // A request without a body keeps undefined here. Bytes are read as UTF-8 text.
      const text = body && Buffer.from(body).toString();
      const headers = Object.fromEntries(options.headers);
      this.response.answer = await exchange(options.method, address, headers, text);
    }
    cancel() {}
  }
  return { NativeRequest, NativeResponse };
}

/** Seals nothing: what the phone's own would do has no part in the app's JavaScript. */
function cryptography() {
  // Holds the bytes just as they were given. `combined` writes them as base64, while
  // `fromCombined` takes bytes.
  class SealedData {
    constructor(readonly bytes: Uint8Array) {}
    static fromCombined = (bytes: Uint8Array) => new SealedData(bytes);
    combined = async () => Buffer.from(this.bytes).toString('base64');
  }
  class EncryptionKey {
    static generate = async () => new EncryptionKey();
    static import = async () => new EncryptionKey();
    encoded = async () => 'a2V5';
  }
  return {
    EncryptionKey,
    SealedData,
    // The key that the app passes along is ignored, so whatever was sealed opens again to the same
    // bytes with any key.
    encryptAsync: async (bytes: Uint8Array) => new SealedData(bytes),
    decryptAsync: async ({ bytes }: SealedData) => bytes,
  };
}

/**
 * Kept apart from the device's ordinary storage, and gone with the phone.
 */
function secureStore() {
  const kept = new Map<string, string>();
  return {
    getValueWithKeyAsync: async (key: string) => kept.get(key) ?? null,
    // The value comes before the key here, unlike in most stores.
    setValueWithKeyAsync: async (value: string, key: string) => void kept.set(key, value),
  };
}

/**
 * Gives the same answer whether the app looks up its permission or asks for it, so it has to
 * manage without a location.
 */
const refused = async () => ({ granted: false });

export const expoModules = ({ serverUrl }: Outside) => ({
  ExpoFetchModule: network(serverUrl),
  ExpoCrypto: { randomUUID },
  ExpoCryptoAES: cryptography(),
  ExpoSecureStore: secureStore(),
  ExpoDevice: { brand: 'Demo', osVersion: '15' },
  ExpoLocalization: { getLocales: () => [{ languageTag: 'fi-FI', regionCode: 'FI' }] },
  ExpoNetwork: { getNetworkStateAsync: async () => ({ isConnected: true, type: 'WIFI' }) },
  ExpoFontLoader: { getLoadedFonts: () => [] },
  ExpoAsset: { downloadAsync: async (url: string) => url },
  ExponentConstants: { manifest: null },
  ExpoCamera: { requestCameraPermissionsAsync: async () => ({ granted: true }) },
  ExpoLocation: { getForegroundPermissionsAsync: refused, requestForegroundPermissionsAsync: refused },
});
