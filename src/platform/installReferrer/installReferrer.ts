import { getInstallReferrerAsync } from 'expo-application';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import type { InstallReferrer } from './contract';

const forgottenKey = 'installReferrerForgotten';

export const installReferrer: InstallReferrer = {
  async get() {
    // Only Android's store tells.
    if (Platform.OS !== 'android' || (await SecureStore.getItemAsync(forgottenKey))) return null;
    return (await getInstallReferrerAsync()) || null;
  },
  forget: () => SecureStore.setItemAsync(forgottenKey, 'true'),
};
