/**
 * The device's store: one text under each key. Every call rejects when the device refuses it (a full
 * disk, a full browser quota), and a refused `multiSet` has written nothing.
 * The values under `secretKeys`, and under keys that go on from one after a "/", are encrypted on the device; callers
 * read and write plain text.
 */
export interface Storage {
  /** Rejects too when there is a secret that can't be opened just now. `multiGet` gives null for it. */
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  multiGet(keys: readonly string[]): Promise<[key: string, value: string | null][]>;
  /** Writes several keys in one go. */
  multiSet(entries: readonly (readonly [key: string, value: string])[]): Promise<void>;
  multiRemove(keys: readonly string[]): Promise<void>;
  getAllKeys(): Promise<string[]>;
}

export const secretKeys: readonly string[] = [
  'CONFIGURATION',
  'appUnlockKey',
  'UNSETTLED_ORDERS',
  'UNSETTLED_MEMBERSHIP',
];

/** The device's plain store: texts as they are. The app uses `storage`, which keeps secrets. */
export interface DeviceStore {
  read(keys: readonly string[]): Promise<[key: string, value: string | null][]>;
  /** Writes all or, when the device refuses one, nothing. */
  write(entries: readonly (readonly [key: string, value: string])[]): Promise<void>;
  remove(keys: readonly string[]): Promise<void>;
  keys(): Promise<string[]>;
}
