import type { Connection } from './contract';
import { connectivity as fake, fakeConnectivity } from './connectivity.fake';
import { connectivity as browser } from './connectivity.web';

const page = new EventTarget();

function setBrowser(onLine: boolean, type?: string) {
  Object.defineProperty(globalThis, 'navigator', {
    value: { onLine, connection: { type } },
    configurable: true,
  });
  page.dispatchEvent(new Event(onLine ? 'online' : 'offline'));
}

beforeAll(() => {
  jest.useFakeTimers();
  Object.assign(globalThis, { window: page });
  setBrowser(true);
});

it.each([
  [false, undefined, { isConnected: false, type: 'none' }],
  [true, undefined, { isConnected: true, type: 'wifi' }],
  [true, 'cellular', { isConnected: true, type: 'cellular' }],
  [true, 'ethernet', { isConnected: true, type: 'unknown' }],
])('a browser that is online (%s) by %s', async (onLine, type, connection) => {
  setBrowser(onLine, type);
  expect(await browser.get()).toEqual(connection);
});

it.each([
  ['browser', browser, () => setBrowser(false), () => setBrowser(true)],
  ['fake', fake, () => fakeConnectivity.set('none'), () => fakeConnectivity.set('wifi')],
] as const)('the %s reports how things are, and then each change', (_, connectivity, goOffline, goOnline) => {
  goOnline();
  const heard: Connection['type'][] = [];
  const stop = connectivity.onChange(({ type }) => heard.push(type));
  jest.runAllTimers();
  goOffline();
  goOnline();
  stop();
  goOffline();
  expect(heard).toEqual(['wifi', 'none', 'wifi']);
});
