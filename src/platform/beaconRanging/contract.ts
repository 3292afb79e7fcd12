/** Whatever else a record holds goes into the report as it is. */
export type RangedBeacon = { uuid: string; major: number; [field: string]: unknown };

/** Hears the iBeacon transmitters near the phone: all of them, whatever their UUID. */
export interface BeaconRanging {
  /** Where it is false, the app looks for none and asks the guest for nothing. */
  canRange: boolean;
  /** Reports once a `scanPeriod` (in ms, in front and behind alike), also when it has heard none. */
  start(region: string, scanPeriod: number): Promise<void>;
  /** Also when nothing is being ranged. A start may follow at once: calls take effect in their order. */
  stop(region: string): Promise<void>;
  /** Gives back the function that ends it. */
  onRange(listener: (beacons: RangedBeacon[]) => void): () => void;
}
