import { realtimeDatabase } from '@/platform/realtimeDatabase/realtimeDatabase';
import { FirebaseDatabase } from './FirebaseDatabase';

const { setUserData, getInstanceSeatRoute, listenUserData } = FirebaseDatabase;

it('keeps a cart copy for each user and event', async () => {
  const copy = { seatsSubmittedRoute: ['A', '12'] };
  await setUserData('u1', 'cart/e1', copy);
  const read = (userId: string, id: string) =>
    new Promise(resolve => void getInstanceSeatRoute(userId, id, resolve));
  expect(await read('u1', 'e1')).toEqual(copy);
  expect(await read('u2', 'e1')).toBeNull();
  expect(await read('u1', 'e2')).toBeNull();
});

it.each([
  ['fails', () => Promise.reject(new Error('No connection'))],
  ['stays silent', () => new Promise<never>(() => {})],
])('answers null, once, when the database %s', async (_, read) => {
  jest.useFakeTimers();
  jest.spyOn(realtimeDatabase, 'read').mockImplementation(read);
  const callback = jest.fn();
  void getInstanceSeatRoute('u1', 'e1', callback);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(callback.mock.calls).toEqual([[null]]);
  jest.useRealTimers();
});

it('tells a listener what the database holds, until it stops', async () => {
  const callback = jest.fn();
  const stop = listenUserData('u3', 'cart/e1', callback);
  await setUserData('u3', 'cart/e1', 'copy');
  stop();
  await setUserData('u3', 'cart/e1', 'later');
  expect(callback.mock.lastCall).toEqual(['copy']);
});
