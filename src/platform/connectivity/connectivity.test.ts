/*
 * Holds the phone, browser and fake connectivity to one contract. `setPhone` and `setBrowser`
 * change what the mocked platform says and then announce it, as the real ones do. The two tables
 * check how platform names are translated; the last test checks the order of reports and that
 * unsubscribing works.
 */
import type { NetworkState } from 'expo-network';
import { connectivity as phone } from './connectivity';
import { connectivity as fake, fakeConnectivity } from './connectivity.fake';
import { connectivity as browser } from './connectivity.web';
import type { Connection } from './contract';

// Makes sure that `phone` is the real code, working on the mocked `expo-network` below.
jest.unmock('./connectivity');
const mockPhone = { state: {} as NetworkState, listeners: new Set<(state: NetworkState) => void>() };
jest.mock('expo-network', () => ({
  NetworkStateType: { WIFI: 'WIFI', CELLULAR: 'CELLULAR', NONE: 'NONE' },
  getNetworkStateAsync: async () => mockPhone.state,
  addNetworkStateListener(listener: (state: NetworkState) => void) {
    mockPhone.listeners.add(listener);
    return { remove: () => mockPhone.listeners.delete(listener) };
  },
}));

/**
 * The second argument follows from the first: 'NONE' is offline, any other type online.
 */
function setPhone(type: string | undefined, isConnected = type !== 'NONE') {
  mockPhone.state = { type, isConnected } as NetworkState;
  mockPhone.listeners.forEach(listener => listener(mockPhone.state));
}

/**
 * Plays the part of `window`, whose 'online' and 'offline' events the browser code listens to.
 */
const page = new EventTarget();

function setBrowser(onLine: boolean, type?: string) {
  Object.defineProperty(globalThis, 'navigator', {
    value: { onLine, connection: { type } },
    configurable: true,
  });
  // Sent only after `navigator` was replaced, because the listener reads it afresh when the event
  // comes.
  page.dispatchEvent(new Event(onLine ? 'online' : 'offline'));
}

beforeAll(() => {
  // The browser's first report waits for a timer, which the last test runs by hand.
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

// The last row has neither type nor state: a missing `isConnected` must become false, not stay
// undefined.
it.each([
  ['NONE', false, { isConnected: false, type: 'none' }],
  ['WIFI', true, { isConnected: true, type: 'wifi' }],
  ['CELLULAR', true, { isConnected: true, type: 'cellular' }],
  ['ETHERNET', true, { isConnected: true, type: 'unknown' }],
  [undefined, undefined, { isConnected: false, type: 'unknown' }],
])('a phone that names %s', async (type, isConnected, connection) => {
  mockPhone.state = { type, isConnected } as NetworkState;
  expect(await phone.get()).toEqual(connection);
});

it.each([
  ['phone', phone, () => setPhone('NONE'), () => setPhone('WIFI')],
  ['browser', browser, () => setBrowser(false), () => setBrowser(true)],
  ['fake', fake, () => fakeConnectivity.set('none'), () => fakeConnectivity.set('wifi')],
] as const)(
  'the %s reports how things are, and then each change',
  async (_, connectivity, goOffline, goOnline) => {
    // Before listening, so that the first report is 'wifi' whatever an earlier test left behind.
    goOnline();
    const heard: Connection['type'][] = [];
    const stop = connectivity.onChange(({ type }) => heard.push(type));
    // Lets the first report through: a timer in the browser, a promise on the phone. Without it
    // the phone would drop that report as outdated once it heard a change.
    await jest.runAllTimersAsync();
    goOffline();
    goOnline();
    stop();
    // Comes after `stop`, so it must not add a fourth entry.
    goOffline();
    expect(heard).toEqual(['wifi', 'none', 'wifi']);
  },
);
