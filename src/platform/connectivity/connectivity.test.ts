import { connectivity as browser } from './connectivity.web';

it.each([
  [false, undefined, { isConnected: false, type: 'none' }],
  [true, undefined, { isConnected: true, type: 'wifi' }],
  [true, 'cellular', { isConnected: true, type: 'cellular' }],
  [true, 'ethernet', { isConnected: true, type: 'unknown' }],
])('online %s by %s', async (onLine, type, connection) => {
  Object.defineProperty(globalThis, 'navigator', {
    value: { onLine, connection: { type } },
    configurable: true,
  });
  expect(await browser.get()).toEqual(connection);
});
