import type { Map } from 'immutable';
import { List } from 'immutable';
import { mapOf, type MapOf } from '@/core/state/MapOf';
import type { FirstGenerationSlice } from '@/core/state/slice';

type SentBeacons = { sentTime: number | null; beacons: List<Map<string, unknown>> };

export type BeaconsFields = { rareBeacons: MapOf<SentBeacons>; frequentBeacons: MapOf<SentBeacons> };

declare module '@/core/state/RootState' {
  interface RootState {
    beaconsReducer: MapOf<BeaconsFields>;
  }
}

const noneSent = () => mapOf<SentBeacons>({ sentTime: null, beacons: List() });

export const beaconsReducer: FirstGenerationSlice<BeaconsFields> = {
  initial: () => mapOf<BeaconsFields>({ rareBeacons: noneSent(), frequentBeacons: noneSent() }),
  handlers: {},
};
