/*
 * Asks expo-location for the permission and the guest's place. Both permission methods go through
 * `resultOf`, which turns a failure into `unavailable`, whereas `getCurrent` passes failures on to
 * its caller.
 */
import * as Location from 'expo-location';
import type { LocationPermission, PermissionResult, Position } from './contract';

/** Android would otherwise ask the guest to switch the location on. */
const options = { accuracy: Location.Accuracy.Balanced, mayShowUserSettingsDialog: false };
/**
 * In milliseconds: a last known position up to a minute old spares asking the device.
 */
const freshFor = 60_000;

async function resultOf(
  ask: () => Promise<Location.LocationPermissionResponse>,
  permission: LocationPermission,
): Promise<PermissionResult> {
  try {
    const { granted, canAskAgain, android } = await ask();
    // Where no Android accuracy is given, it is undefined here, and a grant covers `fine` too.
    if (granted && (permission === 'coarse' || android?.accuracy !== 'coarse')) return 'granted';
    return canAskAgain ? 'denied' : 'blocked';
  } catch {
    return 'unavailable';
  }
}

export const position: Position = {
  checkPermission: permission => resultOf(Location.getForegroundPermissionsAsync, permission),
  requestPermission: permission => resultOf(Location.requestForegroundPermissionsAsync, permission),
  async getCurrent() {
    const known = await Location.getLastKnownPositionAsync({ maxAge: freshFor });
    return (known ?? (await Location.getCurrentPositionAsync(options))).coords;
  },
  watch(listener) {
    // The subscription arrives later than the function that ends it. Until it can be removed, this
    // flag keeps positions from the listener.
    let ended = false;
    const watching = Location.watchPositionAsync(options, ({ coords }) => ended || listener(coords)).catch(
      () => null,
    );
    return () => {
      ended = true;
      void watching.then(subscription => subscription?.remove());
    };
  },
};
