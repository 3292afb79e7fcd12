import { config } from '@/core/config/config';
import { beaconRanging } from '@/platform/beaconRanging/beaconRanging';
import type { RangedBeacon } from '@/platform/beaconRanging/contract';
import { bluetooth } from '@/platform/bluetooth/bluetooth';
import { position } from '@/platform/position/position';
import { BT_INIT_ERRORS } from '../rules/bluetoothStates';
import type { FoundBeacon } from '../state/beaconsActions';
import { isPermissionsRequestGranted, PERMISSION } from '../workers/devicePosition';

const RANGING_REGION = 'TavleroBeacons';

type Run = { unsubscribe?: () => void };

function ownBeacons(ranged: RangedBeacon[]): FoundBeacon[] {
  const allowed: string[] = JSON.parse(config.beacons || '[]');
  return ranged.filter(({ uuid }) => allowed.includes(uuid)).map(beacon => ({ ...beacon, id: beacon.uuid }));
}

/** Ranges the brand's beacons: with a short period until the first report after a start, then with a longer one. */
export class BeaconScanner {
  /** A start has failed. The guest isn't asked for Bluetooth again at every return to the app. */
  USER_DIDNT_ALLOW_BT = false;
  private INITIAL_SCAN_MADE = false;
  /** From a start to the next stop. A start that finds another run here, or none, has been stopped while it waited. */
  private run: Run | null = null;

  constructor(private readonly onFound: (beacons: FoundBeacon[]) => void) {}

  async start() {
    if (this.run) return;
    const run: Run = {};
    this.run = run;
    const refusedBefore = this.USER_DIDNT_ALLOW_BT;
    try {
      const permission = await position.checkPermission(PERMISSION);
      if (this.run !== run) return;
      // Android's question takes the app from the front: the refusal and the return come together, in either order.
      if (!isPermissionsRequestGranted(permission) || (this.USER_DIDNT_ALLOW_BT && !refusedBefore))
        throw new Error(BT_INIT_ERRORS.DONT_ALLOW_BT.message);
      await bluetooth.enable();
      if (this.run !== run) return;
      const period = this.INITIAL_SCAN_MADE
        ? config.frequentBeaconsInterval
        : config.initialBeaconsScanInterval;
      await beaconRanging.start(RANGING_REGION, period);
      if (this.run === run) run.unsubscribe = beaconRanging.onRange(this.beaconsDidRange);
      else if (!this.run) await beaconRanging.stop(RANGING_REGION);
    } catch {
      this.USER_DIDNT_ALLOW_BT = true;
      if (this.run === run) this.run = null;
    }
  }

  stop(initialScanMade = false) {
    this.INITIAL_SCAN_MADE = initialScanMade;
    if (!this.run) return;
    this.run.unsubscribe?.();
    this.run = null;
    beaconRanging.stop(RANGING_REGION).catch(() => {});
  }

  private readonly beaconsDidRange = (ranged: RangedBeacon[]) => {
    this.onFound(ownBeacons(ranged));
    if (this.INITIAL_SCAN_MADE || !this.run) return;
    this.stop(true);
    void this.start();
  };
}
