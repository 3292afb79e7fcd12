import { path, serverUrl } from '@/core/requests/path';
import type { Made, Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import type { RangedBeacon } from '@/platform/beaconRanging/contract';

/** `id` is the `uuid` once more. */
export type FoundBeacon = RangedBeacon & { id: string };

/** What one scan has found of the brand's beacons. */
export const setFoundBeacons = (beacons: FoundBeacon[]) => ({ type: actionTypes.SET_FOUND_BEACONS, beacons });
export const sendBeacons = (payload: FoundBeacon[]) => ({
  type: actionTypes.SEND_BEACONS,
  url: serverUrl(path`/beacon`),
  method: 'POST',
  payload,
  isRSAA: true,
});

declare module '@/core/state/Actions' {
  interface Actions extends Made<typeof setFoundBeacons>, Requested<typeof sendBeacons> {}
}
