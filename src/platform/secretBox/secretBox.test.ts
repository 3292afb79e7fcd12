import type { SecretBox } from './contract';

// As on iOS: while the phone is locked, only what is kept as `AFTER_FIRST_UNLOCK` can be read.
const mockKeychain = { locked: false, items: new Map<string, { value: string; accessible?: string }>() };
jest.mock('expo-secure-store', () => ({
  AFTER_FIRST_UNLOCK: 'afterFirstUnlock',
  async getItemAsync(name: string) {
    const item = mockKeychain.items.get(name);
    if (item && mockKeychain.locked && item.accessible !== 'afterFirstUnlock')
      throw new Error('User interaction is not allowed');
    return item?.value ?? null;
  },
  async setItemAsync(name: string, value: string, options?: { keychainAccessible?: string }) {
    mockKeychain.items.set(name, { value, accessible: options?.keychainAccessible });
  },
}));
// Takes and gives what the package does on Android, and encrypts nothing.
jest.mock('expo-crypto', () => ({
  AESKeySize: {},
  AESEncryptionKey: { import: async () => ({}), generate: async () => ({ encoded: async () => 'a2V5' }) },
  aesEncryptAsync: async (bytes: Uint8Array) => ({
    combined: async () => btoa(String.fromCharCode(...bytes)),
  }),
  aesDecryptAsync: async (bytes: Uint8Array) => bytes,
  AESSealedData: {
    fromCombined(combined: unknown) {
      if (typeof combined === 'string') throw new Error('Cannot convert a string to ByteArray');
      return combined;
    },
  },
}));

/** The box of an app that has just started. */
function startedBox() {
  let box!: SecretBox;
  jest.isolateModules(
    () => (box = jest.requireActual<typeof import('./secretBox')>('./secretBox').secretBox),
  );
  return box;
}

it('opens what it has sealed, also for a push that starts the app on a locked phone', async () => {
  const sealed = await startedBox().seal('pääsy €');
  expect(await startedBox().open(sealed)).toBe('pääsy €');
  mockKeychain.locked = true;
  expect(await startedBox().open(sealed)).toBe('pääsy €');
});
