import { secretBox } from './secretBox';

jest.unmock('./secretBox');
jest.mock('expo-secure-store', () => ({ getItemAsync: async () => 'a2V5' }));
// Takes and gives what the package does on Android, and encrypts nothing.
jest.mock('expo-crypto', () => ({
  AESEncryptionKey: { import: async () => ({}) },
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

it('opens on Android what it has sealed', async () => {
  expect(await secretBox.open(await secretBox.seal('pääsy €'))).toBe('pääsy €');
});
