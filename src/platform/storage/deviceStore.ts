/*
 * Keeps the texts in AsyncStorage. Pairs and the key list are copied into new arrays, which makes
 * mutable ones of readonly ones.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { DeviceStore } from './contract';

export const deviceStore: DeviceStore = {
  read: async keys => (await AsyncStorage.multiGet(keys)).map(([key, value]) => [key, value]),
  write: entries => AsyncStorage.multiSet(entries.map(([key, value]) => [key, value])),
  remove: keys => AsyncStorage.multiRemove(keys),
  keys: async () => [...(await AsyncStorage.getAllKeys())],
};
