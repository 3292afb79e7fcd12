import { AESEncryptionKey, AESKeySize, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { toBytes } from './base64';
import type { SecretBox } from './contract';

// The package types these classes anew for each type check, phones or web; these are the phones' types.
const Key = AESEncryptionKey as unknown as {
  generate(size: AESKeySize): Promise<AESEncryptionKey & { encoded(encoding: 'base64'): Promise<string> }>;
  import(key: string, encoding: 'base64'): Promise<AESEncryptionKey>;
};
type Sealed = AESSealedData & { combined(encoding: 'base64'): Promise<string> };

const keyName = 'secretBoxKey';
let key: Promise<AESEncryptionKey> | undefined;

async function loadKey(): Promise<AESEncryptionKey> {
  const held = await SecureStore.getItemAsync(keyName);
  if (held) return Key.import(held, 'base64');
  const made = await Key.generate(AESKeySize.AES256);
  // A push may start the app on a locked phone.
  const keychainAccessible = SecureStore.AFTER_FIRST_UNLOCK;
  await SecureStore.setItemAsync(keyName, await made.encoded('base64'), { keychainAccessible });
  return made;
}

function getKey() {
  key ??= loadKey().catch(error => {
    key = undefined;
    throw error;
  });
  return key;
}

export const secretBox: SecretBox = {
  async seal(text) {
    const sealed = (await aesEncryptAsync(new TextEncoder().encode(text), await getKey())) as Sealed;
    return sealed.combined('base64');
  },
  async open(sealed) {
    // The package's types allow a text here, but its Android side takes only bytes.
    const data = AESSealedData.fromCombined(toBytes(sealed));
    const bytes = await aesDecryptAsync(data, await getKey(), { output: 'bytes' });
    return new TextDecoder().decode(bytes);
  },
};
