/*
 * Copies through Expo; a failure there rejects `copy`, so the caller can tell the guest.
 */
import { setStringAsync } from 'expo-clipboard';
import type { Clipboard } from './contract';

export const clipboard: Clipboard = {
  async copy(text) {
    await setStringAsync(text);
  },
};
