import { linkedServices } from '../realServices/linkedServices';
import type { Bluetooth } from './contract';

/** Stands in for the adapter: it asks nothing and tells nothing. */
const standIn: Bluetooth = {
  requestPermission: async () => true,
  start: async () => {},
  checkState() {},
  enable: async () => {},
  onState: () => () => {},
};

export const bluetooth = linkedServices.bluetooth?.() ?? standIn;
