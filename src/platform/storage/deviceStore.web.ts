import type { DeviceStore } from './contract';

export const deviceStore: DeviceStore = {
  read: async keys => keys.map(key => [key, localStorage.getItem(key)]),
  async write(entries) {
    const before = entries.map(([key]) => [key, localStorage.getItem(key)] as const);
    try {
      for (const [key, value] of entries) localStorage.setItem(key, value);
    } catch (refusal) {
      for (const [key] of before) localStorage.removeItem(key);
      for (const [key, value] of before) if (value !== null) localStorage.setItem(key, value);
      throw refusal;
    }
  },
  async remove(keys) {
    for (const key of keys) localStorage.removeItem(key);
  },
  keys: async () => Object.keys(localStorage),
};
