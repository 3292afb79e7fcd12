import { List, Map, type MapOf } from 'immutable';
import type { FirstGenerationSlice } from '@/core/state/slice';

type SentBeacons = { sentTime: number | null; beacons: List<Map<string, unknown>> };

export type BeaconsFields = { rareBeacons: MapOf<SentBeacons>; frequentBeacons: MapOf<SentBeacons> };

declare module '@/core/state/RootState' {
  interface RootState {
    beaconsReducer: MapOf<BeaconsFields>;
  }
}

const noneSent = () => Map<SentBeacons>({ sentTime: null, beacons: List() });

export const beaconsReducer: FirstGenerationSlice<BeaconsFields> = {
  initial: () => Map<BeaconsFields>({ rareBeacons: noneSent(), frequentBeacons: noneSent() }),
  handlers: {},
};
