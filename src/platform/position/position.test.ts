/*
 * Runs the real `position` over a mocked expo-location: how an answer becomes a permission result,
 * when the last known position is enough, and how a watch ends that is still starting.
 */
import * as Location from 'expo-location';
import type { Position } from './contract';

jest.mock('expo-location', () => ({
  Accuracy: { Balanced: 3 },
  getForegroundPermissionsAsync: jest.fn(),
  getLastKnownPositionAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
  watchPositionAsync: jest.fn(),
}));

const { position } = jest.requireActual<{ position: Position }>('./position');
const native = jest.mocked(Location);
const hall = { coords: { latitude: 60, longitude: 25 } } as Location.LocationObject;

// A coarse grant doesn't satisfy a wish for `fine`: as `canAskAgain` is true, that gives `denied`.
// Without `android` a grant counts for `fine` too. Undefined can't be destructured, and that error
// becomes `unavailable`.
it.each([
  ['fine', { granted: true, android: { accuracy: 'fine' } }, 'granted'],
  ['fine', { granted: true, canAskAgain: true, android: { accuracy: 'coarse' } }, 'denied'],
  ['coarse', { granted: true, android: { accuracy: 'coarse' } }, 'granted'],
  ['fine', { granted: true }, 'granted'],
  ['fine', { granted: false, canAskAgain: false }, 'blocked'],
  ['fine', undefined, 'unavailable'],
] as const)('reads the permission for a %s position from %j: %s', async (permission, answer, result) => {
  native.getForegroundPermissionsAsync.mockResolvedValue(answer as never);
  expect(await position.checkPermission(permission)).toBe(result);
});

it('takes the last known position while it is fresh', async () => {
  native.getCurrentPositionAsync.mockResolvedValue(hall);
  // Null sends the first `getCurrent` on to the device; the second is content with the known
  // position, hence a single call.
  native.getLastKnownPositionAsync.mockResolvedValueOnce(null).mockResolvedValueOnce(hall);
  expect([await position.getCurrent(), await position.getCurrent()]).toEqual([hall.coords, hall.coords]);
  expect(native.getCurrentPositionAsync).toHaveBeenCalledTimes(1);
});

it('ends a watch that has not begun yet', async () => {
  const [remove, listener] = [jest.fn(), jest.fn()];
  native.watchPositionAsync.mockResolvedValue({ remove });
  const stop = position.watch(listener);
  const tell = native.watchPositionAsync.mock.calls[0]![1];
  tell(hall);
  stop();
  tell(hall);
  // `remove` is called only once the subscription's promise has settled; a timer lets those steps
  // run first.
  await new Promise(resolve => setTimeout(resolve));
  expect(listener.mock.calls).toEqual([[hall.coords]]);
  expect(remove).toHaveBeenCalledTimes(1);
});
