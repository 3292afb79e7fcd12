/*
 * Keeps one connection in memory for tests. `fakeConnectivity.set` replaces it and tells the
 * listeners at once; a new listener hears the present one before `onChange` returns.
 */
import type { Connection, Connectivity } from './contract';

const listeners = new Set<(connection: Connection) => void>();
let current: Connection = { isConnected: true, type: 'wifi' };

export const connectivity: Connectivity = {
  get: async () => current,
  onChange(listener) {
    listeners.add(listener);
    listener(current);
    return () => void listeners.delete(listener);
  },
};

export const fakeConnectivity = {
  set(type: Connection['type']) {
    current = { isConnected: type !== 'none', type };
    listeners.forEach(listener => listener(current));
  },
};
