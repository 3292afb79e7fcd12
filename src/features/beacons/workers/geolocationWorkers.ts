import { buffers, eventChannel, type EventChannel } from 'redux-saga';
import { setAppGeoCoordinates } from '@/core/session/appActions';
import type { ActionOf } from '@/core/state/Actions';
import { call, put, takeFrom } from '@/core/state/workers/effects';
import { latest, type Watcher } from '@/core/state/workers/watch';
import { EVENTS } from '@/features/analytics/rules/events';
import { logEvent } from '@/features/analytics/state/analyticsActions';
import { position } from '@/platform/position/position';
import { types, watchPosition } from '../state/geolocationActions';
import { indoorMapTypes } from '../state/indoorMapTypes';
import * as device from './devicePosition';

/** The app has one watch at most, whichever worker began it. */
let openChannel: EventChannel<string> | undefined;

/** Keeps the store's coordinates fresh until it is cancelled or a newer watch begins. */
export function* startWatchPosition() {
  openChannel?.close();
  const channel = eventChannel<string>(device.watchPosition, buffers.sliding(1));
  openChannel = channel;
  try {
    let coordinates = yield* call(device.getCurrentPosition);
    while (true) {
      yield* put(setAppGeoCoordinates(coordinates));
      coordinates = yield* takeFrom(channel);
    }
  } finally {
    channel.close();
  }
}

export function* requestLocationPermission(action?: ActionOf<typeof types.REQUEST_PERMISSIONS>) {
  const permission = action?.payload.permission ?? device.PERMISSION;
  const result = yield* call(position.requestPermission, permission);
  if (result === 'granted') {
    yield* call(action?.meta.onGranted ?? startWatchPosition);
    yield* put(logEvent(EVENTS.ACCEPT_LOCATION));
  } else if (result === 'denied' || result === 'blocked') {
    action?.meta.onDenied?.();
    yield* put(logEvent(EVENTS.DECLINE_LOCATION));
  }
}

export function* initLocationTracking() {
  const result = yield* call(position.checkPermission, device.PERMISSION);
  if (result === 'denied') yield* call(requestLocationPermission);
  if (result === 'granted') yield* call(startWatchPosition);
}

export function* handleMapInitialized({ payload }: ActionOf<typeof indoorMapTypes.SET_MAP_INITIALIZED>) {
  const result = yield* call(position.checkPermission, device.PERMISSION);
  if (payload.mapInitialized && result === 'granted') yield* put(watchPosition());
}

/** No screen of this app starts them. */
export const geolocationWorkers: Watcher[] = [
  latest(types.REQUEST_PERMISSIONS, requestLocationPermission),
  latest(types.WATCH_POSITION, startWatchPosition),
  latest(indoorMapTypes.SET_MAP_INITIALIZED, handleMapInitialized),
];
