/** The bits of a browser that the tests of the browser versions need. */

/** Refuses what doesn't fit into `quota` letters, as browsers do. */
export function fakeLocalStorage() {
  // The texts lie on the object itself, beside its methods, so that `Object.keys` lists the stored
  // keys as it does for a real `localStorage`.
  const store = {
    quota: Infinity,
    getItem: (key: string) => (Object.hasOwn(store, key) ? (store[key] as string) : null),
    setItem(key: string, value: string) {
      // The old value under this key doesn't count, as it is about to be replaced. With a quota of
      // 100 and 'new' under another key, 200 letters make 203 and are refused.
      const others = Object.keys(store).filter(other => other !== key);
      if (others.map(other => store[other]).join('').length + value.length > store.quota)
        throw new Error('The quota has been exceeded');
      store[key] = value;
    },
    removeItem: (key: string) => void delete store[key],
    clear: () => Object.keys(store).forEach(key => delete store[key]),
  } as { [key: string]: unknown } & Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear'> & {
      quota: number;
    };
  // Hides these from `Object.keys`, or `clear` would try to delete them and the quota would count
  // them. They stay writable, so tests can set `quota`.
  for (const name of ['quota', 'getItem', 'setItem', 'removeItem', 'clear']) {
    Object.defineProperty(store, name, { enumerable: false, configurable: false });
  }
  return store;
}

const rows = new Map<string, unknown>();

function request<Result>(result: Result) {
  const asked = { result, onsuccess: () => {}, onupgradeneeded: () => {} };
  // Waits for a microtask, so that the caller can first put its handlers on the returned object.
  queueMicrotask(() => {
    asked.onupgradeneeded();
    asked.onsuccess();
  });
  return asked;
}

/** One table is all it has. */
export const fakeIndexedDB = {
  open: () =>
    request({
      createObjectStore() {},
      transaction: () => ({
        objectStore: () => ({
          get: (key: string) => request(rows.get(key)),
          add: (value: unknown, key: string) => request(rows.set(key, value) && key),
        }),
      }),
    }),
};
