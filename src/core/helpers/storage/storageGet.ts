import { storage } from '@/platform/storage/storage';

/** The JSON under a key of the device's storage. Fails when there is none. */
export async function storageGet(key: string): Promise<unknown> {
  const text = await storage.getItem(key);
  if (text === null) throw new Error(`Nothing is stored under ${key}`);
  return JSON.parse(text);
}
