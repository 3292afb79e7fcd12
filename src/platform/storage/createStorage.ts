import { logError } from '../logError';
import type { SecretBox } from '../secretBox/contract';
import { secretKeys, type DeviceStore, type Storage } from './contract';

const sealMark = 'sealed:';

type Entry = [key: string, value: string | null];

/** Keys of outside services and their stand-ins: their data are not the app's, so the app doesn't see them. */
export const standInMark = 'standIn/';

export function createStorage(store: DeviceStore, box: SecretBox, secrets = secretKeys): Storage {
  const isSecret = (key: string) => secrets.some(secret => key === secret || key.startsWith(`${secret}/`));

  async function toDevice([key, value]: readonly [string, string]): Promise<[string, string]> {
    return [key, isSecret(key) ? sealMark + (await box.seal(value)) : value];
  }

  /** Rejects while the device withholds the key. */
  async function fromDevice([key, value]: Entry): Promise<Entry> {
    if (!value?.startsWith(sealMark) || !isSecret(key)) return [key, value];
    try {
      return [key, await box.open(value.slice(sealMark.length))];
    } catch (error) {
      logError(`Opening the secret ${key}`, error);
      await box.seal('');
      // The device has lost the key, and with it the value: as if it had never been stored.
      return [key, null];
    }
  }

  const storage: Storage = {
    getItem: async key => {
      const [held] = await store.read([key]);
      return held ? (await fromDevice(held))[1] : null;
    },
    setItem: (key, value) => storage.multiSet([[key, value]]),
    removeItem: key => storage.multiRemove([key]),
    multiGet: async keys =>
      Promise.all((await store.read(keys)).map(held => fromDevice(held).catch((): Entry => [held[0], null]))),
    multiSet: async entries => store.write(await Promise.all(entries.map(toDevice))),
    multiRemove: async keys => store.remove(keys),
    getAllKeys: async () => (await store.keys()).filter(key => !key.startsWith(standInMark)),
  };
  return storage;
}
