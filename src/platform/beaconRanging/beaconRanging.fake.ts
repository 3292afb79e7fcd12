/*
 * Plays the scanner with a timer: once a period, every listener gets what `near` holds at that
 * moment, an empty list included. Tests change `near` between scans and read the period.
 */
import type { BeaconRanging, RangedBeacon } from './contract';

const listeners = new Set<(beacons: RangedBeacon[]) => void>();
let timer: ReturnType<typeof setInterval> | undefined;

export const fakeRanging = {
  /** What each scan finds. */
  near: [] as RangedBeacon[],
  /** Null while nothing is ranged. */
  scanPeriod: null as number | null,
  listeners,
};

export const beaconRanging: BeaconRanging = {
  canRange: true,
  async start(_region, scanPeriod) {
    // A second start replaces the first, so two timers never report side by side.
    clearInterval(timer);
    fakeRanging.scanPeriod = scanPeriod;
    timer = setInterval(() => [...listeners].forEach(listener => listener(fakeRanging.near)), scanPeriod);
  },
  async stop() {
    clearInterval(timer);
    fakeRanging.scanPeriod = null;
  },
  onRange(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
