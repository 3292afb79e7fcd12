import type { Made } from '@/core/state/Actions';
import { createType } from '@/core/state/createType';
import type { LocationPermission } from '@/platform/position/contract';

export const types = {
  REQUEST_PERMISSIONS: createType('REQUEST_PERMISSIONS', 'geolocation'),
  WATCH_POSITION: createType('WATCH_POSITION', 'geolocation'),
};

type Callbacks = { onGranted?: () => unknown; onDenied?: () => unknown };

/** Callbacks without an `onGranted` leave it to the worker, which then watches the position. */
export const requestPermissions = (
  permission?: LocationPermission,
  meta: Callbacks = { onGranted: () => {}, onDenied: () => {} },
) => ({ type: types.REQUEST_PERMISSIONS, payload: { permission }, meta });
export const watchPosition = () => ({ type: types.WATCH_POSITION });

declare module '@/core/state/Actions' {
  interface Actions extends Made<typeof requestPermissions | typeof watchPosition> {}
}
