import { useSyncExternalStore } from 'react';

interface Watched<Value> {
  get(): Value;
  set(value: Value): void;
  /** Gives back the function that ends the subscription. */
  subscribe(listener: () => void): () => void;
}

/** A value outside React that components follow with `useWatched`. */
export function watched<Value>(value: Value): Watched<Value> {
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set(next) {
      value = next;
      listeners.forEach(listener => listener());
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export const useWatched = <Value>({ subscribe, get }: Watched<Value>) =>
  useSyncExternalStore(subscribe, get, get);
