import { List } from 'immutable';
import { config } from '@/core/config/config';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { actionTypes } from '@/core/state/actionTypes';
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import type { FirstGenerationSlice } from '@/core/state/slice';
import type { FoundBeacon } from './beaconsActions';

/** A batch is reported whenever its `sentTime` changes. */
type BeaconBatch = { sentTime: number | null; beacons: List<FoundBeacon> };

type BeaconsFields = { rareBeacons: MapOf<BeaconBatch>; frequentBeacons: MapOf<BeaconBatch> };

declare module '@/core/state/RootState' {
  interface RootState {
    beaconsReducer: MapOf<BeaconsFields>;
  }
}

const noneSent = () => mapOf<BeaconBatch>({ sentTime: null, beacons: List() });
const initial = () => mapOf<BeaconsFields>({ rareBeacons: noneSent(), frequentBeacons: noneSent() });

/** The beacons of one major number replace their batch, once that is `minAge` ms old. */
const renew = (found: FoundBeacon[], major: number, minAge: number) => (batch: MapOf<BeaconBatch>) => {
  const beacons = List(found.filter(beacon => Number(beacon.major) === major));
  const sentTime = batch.get('sentTime');
  const now = Date.now();
  const due = sentTime === null || now - sentTime >= minAge;
  return due && !beacons.isEmpty() ? mapOf<BeaconBatch>({ sentTime: now, beacons }) : batch;
};

export const beaconsReducer: FirstGenerationSlice<BeaconsFields> = {
  initial,
  handlers: {
    [actionTypes.SET_FOUND_BEACONS]: (state, { beacons }) =>
      state
        .update('rareBeacons', renew(beacons, config.rareMajorNumber, config.rareBeaconsInterval))
        .update(
          'frequentBeacons',
          renew(beacons, config.frequentMajorNumber, config.frequentBeaconsInterval),
        ),
    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial()),
  },
};

const field = fieldsOf('beaconsReducer');
export const selectRareBeacons = field('rareBeacons');
export const selectFrequentBeacons = field('frequentBeacons');
