/*
 * Gathers what the browser holds for the app into one flat record, place to text, that a test can
 * search. A function inside the page walks IndexedDB first, because the keys it finds there open
 * the sealed values of the two storages, then adds caches and history. Cookies come from the
 * browser context, since HttpOnly ones are hidden from page script.
 */
import type { Page } from './guest';

/**
 * All that the browser keeps for the app, as texts by where they lie. What is sealed is opened with every key that
 * is found there, as anybody with the device in hand could.
 */
export async function readDevice(page: Page): Promise<Record<string, string>> {
  const held = await page.evaluate(async () => {
    const found: Record<string, string> = {};
    const keys: CryptoKey[] = [];
    const done = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>(resolve => (request.onsuccess = () => resolve(request.result)));

    for (const { name } of await indexedDB.databases()) {
      const database = await done(indexedDB.open(name!));
      for (const table of Array.from(database.objectStoreNames)) {
        const store = database.transaction(table).objectStore(table);
        const [names, values] = await Promise.all([done(store.getAllKeys()), done(store.getAll())]);
        // A CryptoKey becomes `{}` in JSON, so the keys are kept here as objects for `opened`.
        keys.push(...values.filter(value => value instanceof CryptoKey));
        found[`indexedDB ${name}/${table}`] = JSON.stringify([names, values]);
      }
      database.close();
    }

    const opened = async (value: string) => {
      if (!value.startsWith('sealed:')) return value;
      const bytes = Uint8Array.from(atob(value.slice('sealed:'.length)), letter => letter.charCodeAt(0));
      const cipher = { name: 'AES-GCM', iv: bytes.slice(0, 12) };
      // AES-GCM rejects a key that doesn't fit, so the one try that succeeds gives the text. If
      // none does, `Promise.any` rejects and the whole reading fails.
      const tries = keys.map(key => crypto.subtle.decrypt(cipher, key, bytes.slice(12)));
      return new TextDecoder().decode(await Promise.any(tries));
    };
    for (const [place, storage] of Object.entries({ localStorage, sessionStorage }))
      for (const [key, value] of Object.entries(storage)) found[`${place} ${key}`] = await opened(value);

    for (const name of await caches.keys()) {
      const cache = await caches.open(name);
      for (const request of await cache.keys())
        found[`cache ${name} ${request.url}`] = await (await cache.match(request))!.text();
    }
    return { ...found, history: JSON.stringify([location.href, history.state]) };
  });
  return { ...held, cookies: JSON.stringify(await page.context().cookies()) };
}
