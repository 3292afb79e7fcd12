import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Notification } from 'expo-notifications';
import { Platform } from 'react-native';
import { fakeAppState } from '../../appState/appState.fake';
import type { PushOptions } from '../../pushService/contract';
import { storage } from '../../storage/storage';
import { createFirebasePush } from './firebasePush';
import { fakePhone } from './nativePush.fake';

jest.mock('@react-native-firebase/messaging', () => require('./nativePush.fake').fakeMessaging);
jest.mock('expo-notifications', () => require('./nativePush.fake').fakeNotifications);
jest.mock('../../appState/appState', () => require('../../appState/appState.fake'));

const wait = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const after = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));
const tavlero = { type: 'updatecoupons', pnId: 7 };
const data = { tavlero: JSON.stringify(tavlero), silentInForeground: 'true', silentInBackground: 'false' };

function start(options: PushOptions = {}) {
  const push = createFirebasePush();
  const older = jest.fn();
  push.configure({ onNotification: record => older(record), ...options });
  return { push, older };
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'android');
  fakeAppState.set('active');
  fakePhone.reset();
  await AsyncStorage.clear();
});

it.each([
  ['android', 'inFront', data, { id: '7', silent: 'true', data: { tavlero } }],
  ['android', 'asleep', data, { id: '7', silent: 'false', data: { tavlero } }],
  ['ios', 'asleep', { tavlero, silent: 'true' }, { id: '7', silent: 'true', data: { tavlero } }],
  ['android', 'asleep', { tavlero: '{' }, { data: undefined }],
  ['android', 'inFront', undefined, { data: undefined }],
] as const)('on %s, %s, gives %j to the older layer alone', async (os, where, data, record) => {
  jest.replaceProperty(Platform, 'OS', os);
  const { push, older } = start();
  const newer = jest.fn();
  push.onMessage(newer);
  await fakePhone[where]!({ data });
  expect([older.mock.calls, newer.mock.calls]).toMatchObject([[[record]], []]);
});

it('waits for a first token that the phone doesn’t have yet, and hands it to both layers', async () => {
  fakePhone.token = new Error('You must be registered for remote messages');
  const onRegister = jest.fn();
  const { push } = start({ onRegister });
  const token = push.getToken();
  await wait();
  fakePhone.refreshToken('first');
  expect(await token).toBe('first');
  expect(onRegister).toHaveBeenCalledWith('first');
});

it('keeps the newer layer’s messages until it listens', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const { push, older } = start();
  const newer = jest.fn();
  fakePhone.inFront!({ data });
  push.onMessage(newer)();
  push.onMessage(newer);
  fakePhone.inFront!({ data });
  expect([newer.mock.calls, older.mock.calls]).toEqual([[[{ data }], [{ data }]], []]);
});

it.each([
  [3000, 1000, 3000],
  [1000, 3000, 3000],
  [1000, 60_000, 10_000],
])(
  'with the notification up after %i ms and the receipt after %i, stays awake for %i',
  async (up, sent, awake) => {
    start({ onNotification: (_, keepAwake) => (keepAwake?.(after(sent)), after(up)) });
    const ended = jest.fn();
    void fakePhone.asleep!({ data }).then(ended);
    await wait(awake - 1);
    expect(ended).not.toHaveBeenCalled();
    await wait(1);
    expect(ended).toHaveBeenCalled();
  },
);

it('hands each tap over once, the one that opened the app when it is asked for', async () => {
  const { push, older } = start({ popInitialNotification: false });
  await push.show({ id: 'order', title: 'Ready', message: '', payload: '{}', autoCancel: false });
  await push.show({ id: 'plain', title: 'Hello', message: '' });
  fakePhone.tap('order');
  expect(older).not.toHaveBeenCalled();

  push.configure({ popInitialNotification: true });
  fakePhone.onTap!();
  push.configure({ popInitialNotification: true });
  expect(older.mock.calls).toEqual([[{ id: 'order', userInteraction: true, payload: '{}' }]]);

  fakePhone.tap('plain');
  fakePhone.tap('order');
  push.configure({ popInitialNotification: true });
  expect(older).toHaveBeenCalledTimes(2);
});

it.each([
  [{ playSound: true, vibrate: true, soundName: 'default' }, true, [0, 300], true],
  [{ soundName: 'goal.wav' }, 'goal.wav', undefined, true],
  [{ playSound: false, vibrate: false, soundName: 'goal.wav' }, false, undefined, false],
])('shows %j in its channel, also in front', async (more, sound, vibrate, banner) => {
  await start().push.show({ id: 'a', title: 'Order', message: 'Ready', ...more });
  const request = fakePhone.shown.get('a')!;
  expect([request.content.sound, request.content.vibrate]).toEqual([sound, vibrate]);

  const shownAs = (request: object) => fakePhone.handler!.handleNotification({ request } as Notification);
  expect(await shownAs(request)).toMatchObject({ shouldShowList: true, shouldShowBanner: banner });
  expect(await shownAs({ ...request, trigger: { type: 'push' } })).toMatchObject({ shouldShowList: false });
});

it('asks once and only in front, and remembers a refusal past a sign-out', async () => {
  fakePhone.allows = false;
  fakeAppState.set('background');
  const { push } = start({ requestPermissions: true });
  expect(await push.getPermission()).toBe('undecided');
  const answer = push.requestPermission();
  await wait();
  expect(fakePhone.asked).toBe(0);

  fakeAppState.set('active');
  expect(await answer).toBe('denied');
  await storage.multiRemove(await storage.getAllKeys());
  const nextRun = start({ requestPermissions: true }).push;
  await wait();
  expect([await nextRun.getPermission(), fakePhone.asked]).toEqual(['denied', 1]);

  fakePhone.permission.granted = true;
  expect(await nextRun.getPermission()).toBe('granted');
});

it.each([
  [true, 'granted'],
  // The guest has switched the banners off in the settings.
  [false, 'denied'],
])('on iOS takes notifications with banners %s as %s', async (allowsAlert, permission) => {
  Object.assign(fakePhone.permission, { granted: true, ios: { allowsAlert } });
  expect(await start().push.getPermission()).toBe(permission);
});
