import { browserStore } from './browserStore';
import type { DeviceStore } from './contract';

/** In place of a store that the browser blocks: it lasts as long as the page, as if the window were a private one. */
const held: Record<string, string> = {};
const untilReload = {
  getItem: (key: string) => held[key] ?? null,
  setItem: (key: string, value: string) => void (held[key] = value),
  removeItem: (key: string) => void delete held[key],
};

const store = () => browserStore() ?? untilReload;

export const deviceStore: DeviceStore = {
  read: async keys => keys.map(key => [key, store().getItem(key)]),
  async write(entries) {
    const before = entries.map(([key]) => [key, store().getItem(key)] as const);
    try {
      for (const [key, value] of entries) store().setItem(key, value);
    } catch (refusal) {
      for (const [key] of before) store().removeItem(key);
      for (const [key, value] of before) if (value !== null) store().setItem(key, value);
      throw refusal;
    }
  },
  async remove(keys) {
    for (const key of keys) store().removeItem(key);
  },
  keys: async () => Object.keys(browserStore() ?? held),
};
