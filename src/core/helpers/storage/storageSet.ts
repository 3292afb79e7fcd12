import { logError } from '@/platform/logError';
import { storage } from '@/platform/storage/storage';

/** Keeps a copy of what the server holds. A device that refuses it is no failure of the request behind it. */
export async function storageSet(key: string, value: string) {
  try {
    await storage.setItem(key, value);
  } catch (error) {
    logError(`Copy of ${key}`, error);
  }
}
