/*
 * Translates Expo's network state into the app's `Connection`. `onChange` joins two sources, one
 * question about the present state and the subscription to changes, so that a listener hears both.
 */
import {
  addNetworkStateListener,
  getNetworkStateAsync,
  NetworkStateType,
  type NetworkState,
} from 'expo-network';
import type { Connection, Connectivity } from './contract';

/**
 * A type that isn't listed, such as Ethernet, becomes 'unknown'.
 */
const types: Partial<Record<NetworkStateType, Connection['type']>> = {
  [NetworkStateType.WIFI]: 'wifi',
  [NetworkStateType.CELLULAR]: 'cellular',
  [NetworkStateType.NONE]: 'none',
};

const toConnection = ({ type, isConnected }: NetworkState): Connection => ({
  isConnected: Boolean(isConnected),
  type: (type && types[type]) ?? 'unknown',
});

export const connectivity: Connectivity = {
  get: async () => toConnection(await getNetworkStateAsync()),
  onChange(listener) {
    let ended = false;
    let heard = false;
    const subscription = addNetworkStateListener(state => {
      heard = true;
      listener(toConnection(state));
    });
    // The answer may come after a change was reported or the listener left; then it is outdated
    // and is dropped. If the question fails, the listener just waits for the first change.
    connectivity.get().then(
      connection => ended || heard || listener(connection),
      () => {},
    );
    return () => {
      ended = true;
      subscription.remove();
    };
  },
};
