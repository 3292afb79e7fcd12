import { linkedServices } from '../realServices/linkedServices';
import type { BeaconRanging } from './contract';

/** Only Android ranges: iOS hides the beacons' frames from a Bluetooth scan, and no browser can scan. */
const standIn: BeaconRanging = {
  canRange: false,
  start: async () => {},
  stop: async () => {},
  onRange: () => () => {},
};

export const beaconRanging = linkedServices.beaconRanging?.() ?? standIn;
