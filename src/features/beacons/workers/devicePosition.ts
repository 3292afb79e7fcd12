import { Platform } from 'react-native';
import { withTimeout } from '@/core/requests/withTimeout';
import type { Coordinates, LocationPermission, PermissionResult } from '@/platform/position/contract';
import { position } from '@/platform/position/position';

/** Android shows beacons only to an app that may know the exact position. */
export const PERMISSION: LocationPermission = 'fine';

const IOS_TIMEOUT = 2000;
const watches = new Set<() => void>();

/** "60.1699:24.9384", as the header `Tavlero-User-Coordinates` has it. */
const textOf = ({ latitude, longitude }: Coordinates) => `${latitude}:${longitude}`;

export const isPermissionsRequestGranted = (result: PermissionResult | undefined) => result === 'granted';

/** Asks the guest nothing. Null when the device can't tell, or not within `timeout` ms. */
export function getCurrentPosition(timeout = Platform.OS === 'ios' ? IOS_TIMEOUT : 0) {
  const found = position.getCurrent();
  return (timeout ? withTimeout(found, timeout, 'Timeout') : found).then(textOf, () => null);
}

/** Gives back the function that ends the watch. */
export function watchPosition(onPosition?: (coordinates: string) => void) {
  const stop = position.watch(coordinates => onPosition?.(textOf(coordinates)));
  const clearWatch = () => void (watches.delete(clearWatch) && stop());
  watches.add(clearWatch);
  return clearWatch;
}

export const stopPositionTracking = () => watches.forEach(clearWatch => clearWatch());

/** Asks the guest on Android only. */
export const checkLocationPermission = async () =>
  Platform.OS === 'ios' || isPermissionsRequestGranted(await position.requestPermission(PERMISSION));
