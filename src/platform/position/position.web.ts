/*
 * Reads the browser's geolocation. `getCurrent` and `watch` check the permission first, since
 * asking for the position could bring up the browser's question; `requestPermission` goes straight
 * to `locate` because it wants that question.
 */
import type { Coordinates, PermissionResult, Position } from './contract';

const results = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const;

async function checkPermission(): Promise<PermissionResult> {
  try {
    return results[(await navigator.permissions.query({ name: 'geolocation' })).state];
  } catch {
    return 'unavailable';
  }
}

/** A browser asks the guest by itself when it is asked for the position. */
const locate = () =>
  new Promise<Coordinates>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject, { maximumAge: 60_000 }),
  );

export const position: Position = {
  checkPermission,
  // A position proves the grant. A failure can have other causes than a refusal, so the permission
  // is read anew.
  requestPermission: () => locate().then(() => 'granted', checkPermission),
  async getCurrent() {
    if ((await checkPermission()) !== 'granted') throw new Error('No permission for the position');
    return locate();
  },
  watch(listener) {
    let ended = false;
    let id: number | undefined;
    void checkPermission().then(result => {
      // The watch may have been ended during the check; then none begins, as nothing would clear
      // it afterwards.
      if (result === 'granted' && !ended)
        id = navigator.geolocation.watchPosition(({ coords }) => listener(coords));
    });
    return () => {
      ended = true;
      if (id !== undefined) navigator.geolocation.clearWatch(id);
    };
  },
};
