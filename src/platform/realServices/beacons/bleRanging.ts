import BleManager, { BleScanMode, BleState } from 'react-native-ble-manager';
import type { BeaconRanging, RangedBeacon } from '../../beaconRanging/contract';
import { bleBluetooth } from './bleBluetooth';
import { FRAME_START, MAKER, readBeacon } from './readBeacon';

const listeners = new Set<(beacons: RangedBeacon[]) => void>();
/** From a start to the next stop or start. It has its `end` once it scans. */
let current: { end?: () => void } | undefined;

/** Tells each period what was heard in it: each beacon once, with its last strength. Gives back what ends it. */
function report(scanPeriod: number) {
  const heard = new Map<string, RangedBeacon>();
  const subscription = BleManager.onDiscoverPeripheral(({ advertising, rssi }) => {
    const beacon = readBeacon(advertising?.manufacturerData);
    if (beacon) heard.set([beacon.uuid, beacon.major, beacon.minor].join(), { ...beacon, rssi });
  });
  const timer = setInterval(() => {
    const beacons = [...heard.values()];
    heard.clear();
    [...listeners].forEach(listener => listener(beacons));
  }, scanPeriod);

  return () => {
    clearInterval(timer);
    subscription.remove();
    BleManager.stopScan().catch(() => {});
  };
}

function stop() {
  current?.end?.();
  current = undefined;
}

/** One scan runs through all periods: Android silences an app that starts scans often. It needs no region. */
export const bleRanging: BeaconRanging = {
  canRange: true,
  async start(_region, scanPeriod) {
    stop();
    const run: typeof current = {};
    current = run;
    try {
      // The package never answers a scan before its start, or while Bluetooth is off.
      await bleBluetooth.start();
      if ((await BleManager.checkState()) !== BleState.On) throw new Error('Bluetooth is off');
      if (current !== run) return;
      run.end = report(scanPeriod);
      await BleManager.scan({
        scanMode: BleScanMode.Balanced,
        manufacturerData: {
          manufacturerId: MAKER,
          manufacturerData: FRAME_START,
          manufacturerDataMask: FRAME_START.map(() => 0xff),
        },
      });
    } catch (error) {
      if (current === run) stop();
      throw error;
    }
  },
  stop: async () => stop(),
  onRange(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
