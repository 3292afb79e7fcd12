import type { Bluetooth } from './contract';

/** Stands in for the adapter: it asks nothing and tells nothing. */
export const bluetooth: Bluetooth = {
  start: async () => {},
  checkState() {},
  enable: async () => {},
  onState: () => () => {},
};
