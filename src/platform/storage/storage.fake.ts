/*
 * Holds texts in memory in place of the device's store. Each storage call goes through `ask`,
 * which rejects while a `refusal` is set; `fakeStorage` sets and lifts it from outside.
 */
import type { Storage } from './contract';

const held = new Map<string, string>();
let refusal: Error | undefined;

/**
 * Runs `answer` only when nothing is refused, so a refused write leaves `held` unchanged.
 */
function ask<Answer>(answer: () => Answer): Promise<Answer> {
  return refusal ? Promise.reject(refusal) : Promise.resolve(answer());
}

export const storage: Storage = {
  // An empty text comes back as it is; only a missing key gives null.
  getItem: key => ask(() => held.get(key) ?? null),
  setItem: (key, value) => ask(() => void held.set(key, value)),
  removeItem: key => ask(() => void held.delete(key)),
  multiGet: keys => ask(() => keys.map(key => [key, held.get(key) ?? null])),
  multiSet: entries => ask(() => entries.forEach(([key, value]) => held.set(key, value))),
  multiRemove: keys => ask(() => keys.forEach(key => held.delete(key))),
  getAllKeys: () => ask(() => [...held.keys()]),
};

export const fakeStorage = {
  /** Begins anew with these values. */
  reset(values: Record<string, string> = {}) {
    refusal = undefined;
    held.clear();
    for (const [key, value] of Object.entries(values)) held.set(key, value);
  },
  /** Every call rejects from now on. */
  refuse(error = new Error('The store is full')) {
    refusal = error;
  },
  values: () => Object.fromEntries(held),
};
