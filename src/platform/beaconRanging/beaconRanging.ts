import { Platform } from 'react-native';
import type { BeaconRanging } from './contract';

/** Stands in for the ranging service: it hears nothing. No browser can. */
export const beaconRanging: BeaconRanging = {
  canRange: Platform.OS !== 'web',
  start: async () => {},
  stop: async () => {},
  onRange: () => () => {},
};
