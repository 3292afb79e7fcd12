/*
 * Seals texts with AES-GCM under a key that is kept in IndexedDB. A sealed text is the Base64 of a
 * nonce followed by the encrypted bytes, and `open` splits it at the same length. Both methods
 * share one promise of the key.
 */
import { browserStore } from '../storage/browserStore';
import { toBytes, toText } from './base64';
import type { SecretBox } from './contract';

const storeName = 'keys';
const keyName = 'storage';
const nonceLength = 12;

function done<Result>(request: IDBRequest<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

/**
 * The `false` makes the key non-extractable: it can be used and stored, but no script can read its
 * bytes.
 */
const makeKey = () =>
  crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);

async function loadKey(): Promise<CryptoKey> {
  // What it seals then lasts no longer than the key does.
  if (!browserStore()) return makeKey();
  const opening = indexedDB.open('secretBox', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(storeName);
  const database = await done(opening);
  // Each step opens its own transaction, since an idle one closes by itself and would not outlast
  // the wait for `makeKey`.
  const store = (mode: IDBTransactionMode) => database.transaction(storeName, mode).objectStore(storeName);
  const held = await done(store('readonly').get(keyName));
  if (held) return held;
  const made = await makeKey();
  try {
    // `add` fails when the name is taken. `put` would replace the other tab's key, and what that
    // tab has sealed would no longer open.
    await done(store('readwrite').add(made, keyName));
    return made;
  } catch {
    // Another tab has just made one.
    return done(store('readonly').get(keyName));
  }
}

let key: Promise<CryptoKey> | undefined;

function getKey() {
  key ??= loadKey().catch(error => {
    // A failed load is forgotten, so the next call tries again.
    key = undefined;
    throw error;
  });
  return key;
}

/** Works on https and localhost: elsewhere the browser offers no encryption, and every call rejects. */
export const secretBox: SecretBox = {
  async seal(text) {
    // GCM must not see the same nonce twice under one key, so each text gets a new one.
    const iv = crypto.getRandomValues(new Uint8Array(nonceLength));
    const sealed = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      await getKey(),
      new TextEncoder().encode(text),
    );
    const bytes = new Uint8Array(nonceLength + sealed.byteLength);
    bytes.set(iv);
    bytes.set(new Uint8Array(sealed), nonceLength);
    return toText(bytes);
  },
  async open(sealed) {
    const bytes = toBytes(sealed);
    const iv = bytes.slice(0, nonceLength);
    const opened = await crypto.subtle.decrypt(
      { name: 'AES-GCM', iv },
      await getKey(),
      bytes.slice(nonceLength),
    );
    return new TextDecoder().decode(opened);
  },
};
