/*
 * Tests the in-app push service from the server's message to the banner. The demo server and the
 * banner are mocks, so a test sends a message by calling the callback the service handed over, and
 * ends a banner by calling its `onGone`. App state comes from a fake that each test sets first,
 * because routing and banners both depend on it. The service and the tray keep their state from
 * one test to the next.
 */
import { Platform } from 'react-native';
import { fakeAppState } from '../appState/appState.fake';
import { listenToDemoServer } from './listenToDemoServer';
import { notificationTray } from './notificationTray';
import { pushService } from './pushService';
import { pushService as fake } from './pushService.fake';
import { routeMessage } from './routeMessage';
import { showBanner } from './showBanner';

jest.mock('../appState/appState', () => require('../appState/appState.fake'));
jest.mock('./listenToDemoServer', () => ({ listenToDemoServer: jest.fn() }));
jest.mock('./showBanner', () => ({ showBanner: jest.fn() }));

/**
 * The number 7 comes out of the routing as the text '7', which is the notification's id.
 */
const message = (type: string, flags = {}) => ({
  data: { tavlero: JSON.stringify({ type, pnId: 7 }), ...flags },
});

afterEach(() => {
  jest.restoreAllMocks();
  fakeAppState.set('active');
});

it.each([
  ['ios', 'active', 'orderstatus', 'newer'],
  ['ios', 'background', 'orderstatus', 'older'],
  ['android', 'active', 'orderstatus', 'older'],
  ['android', 'active', 'updateticketedcoupons', 'newer'],
  ['android', 'background', 'updateticketedcoupons', 'older'],
  ['web', 'active', 'orderstatus', 'older'],
] as const)('on %s, %s, "%s" reaches the %s layer alone', (os, state, type, layer) => {
  jest.replaceProperty(Platform, 'OS', os);
  fakeAppState.set(state);
  const reached: string[] = [];
  pushService.configure({ onNotification: () => reached.push('older') });
  const stop = pushService.onMessage(() => reached.push('newer'));
  // The service subscribes to the server once, in the first case; later cases find that same
  // callback in the last call.
  jest.mocked(listenToDemoServer).mock.lastCall![0](message(type));
  // Without this the listener would stay in the service's set and hear the messages of later
  // cases.
  stop();
  expect(reached).toEqual([layer]);
});

it.each([
  ['active', { silentInForeground: 'true', silentInBackground: 'false' }, 'true'],
  ['background', { silentInForeground: 'true', silentInBackground: 'false' }, 'false'],
  ['background', { silent: 'true', silentInBackground: 'false' }, 'true'],
] as const)('is silent by where the app is: %s, %j', (state, flags, silent) => {
  // On Android this type goes to the older layer even in front, and only that layer's shape has
  // `silent`.
  jest.replaceProperty(Platform, 'OS', 'android');
  fakeAppState.set(state);
  expect(routeMessage(message('updatecoupons', flags))).toMatchObject({ notification: { id: '7', silent } });
});

it('leaves a broken message to the older layer, which refuses it', () => {
  fakeAppState.set('background');
  // The lone brace fails to parse, so there is no type and no id, and `data` stays undefined.
  expect(routeMessage({ data: { tavlero: '{' } })).toMatchObject({ notification: { data: undefined } });
});

it('keeps banners for the guest’s return, one after the other, and raises none for a silent one', async () => {
  const banner = jest.mocked(showBanner);
  fakeAppState.set('background');
  await pushService.show({ id: 'a', title: 'Preparing', message: '' });
  await pushService.show({ id: 'a', title: 'Ready', message: '' });
  await pushService.show({ id: 'b', title: 'Silent', message: '', playSound: false });
  await pushService.show({ id: 'c', title: 'Stamp', message: '' });
  expect(banner.mock.calls).toEqual([]);
  fakeAppState.set('active');
  // Coming back raised 'a' with its newer title. Its end raises 'c', and the end of 'c' finds
  // nothing left to raise; 'b' was never queued, yet it is still in the list.
  banner.mock.lastCall![1].onGone();
  banner.mock.lastCall![1].onGone();
  expect(banner.mock.calls.map(([{ title }]) => title)).toEqual(['Ready', 'Stamp']);
  expect(notificationTray.list()).toHaveLength(3);
});

it.each([
  ['stand-in', pushService],
  ['fake', fake],
])('the %s gives an installation one token', async (_, service) => {
  const onRegister = jest.fn();
  service.configure({ onRegister });
  const token = await service.getToken();
  expect(await service.getToken()).toBe(token);
  // `onRegister` was attached to the token's promise before the awaits above, so it has been
  // called by now.
  expect(onRegister.mock.calls).toEqual([[token]]);
});
