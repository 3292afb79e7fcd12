export type Callback = (...values: unknown[]) => void;
export type NativeModule = Record<string, unknown>;

/** A native module with these methods. It takes any other call, and answers it with nothing. */
export const nativeModule = (own: NativeModule = {}): NativeModule =>
  new Proxy(own, {
    get(_, name) {
      if (typeof name === 'symbol') return undefined;
      if (name in own) return own[name];
      // By these a promise, a module or a React element is told.
      if (name === 'then' || /^(__|\$\$)/.test(name)) return undefined;
      if (name === 'getConstants') return () => ({});
      return /Async$/.test(name) ? async () => null : () => undefined;
    },
  });

/** With this the animations' package takes a record for a native object, and doesn't copy it. */
export const NATIVE_OBJECT = { REANIMATED_MAGIC_KEY: true };
