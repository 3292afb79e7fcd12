/*
 * Asks Android's store for the referrer until it is forgotten. The mark for that is kept in the
 * secure store, apart from the storage that a sign-out empties.
 */
import { getInstallReferrerAsync } from 'expo-application';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import type { InstallReferrer } from './contract';

const forgottenKey = 'installReferrerForgotten';

export const installReferrer: InstallReferrer = {
  async getReferrer() {
    // Only Android's store tells.
    if (Platform.OS !== 'android' || (await SecureStore.getItemAsync(forgottenKey))) return null;
    return (await getInstallReferrerAsync()) || null;
  },
  deleteReferrer: () => SecureStore.setItemAsync(forgottenKey, 'true'),
};
