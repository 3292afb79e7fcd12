/*
 * Puts the device's app state and its fake through the same changes, so that tests relying on the
 * fake can expect the same of a phone.
 */
import { AppState as Native, type AppStateStatus } from 'react-native';
import { appState as device } from './appState';
import { appState as fake, fakeAppState } from './appState.fake';
import type { AppStateName } from './contract';

function setDevice(state: AppStateStatus) {
  Native.currentState = state;
  // Calls the handler registered last, so something must have subscribed before. The field above
  // is set first, as a phone would have it when the event comes.
  jest.mocked(Native.addEventListener).mock.lastCall![1](state);
}

it.each([
  ['device', device, setDevice],
  ['fake', fake, fakeAppState.set],
] as const)('the %s tells whether the app is in front, and each change', (_, appState, set) => {
  const heard: AppStateName[] = [];
  const stop = appState.onChange(state => heard.push(state));
  set('background');
  expect(appState.get()).toBe('background');
  set('active');
  expect(appState.get()).toBe('active');
  expect(heard).toEqual(['background', 'active']);
  stop();
});

it('takes the rarer states of phones for an app that is not in front', () => {
  device.onChange(() => {});
  setDevice('extension');
  expect(device.get()).toBe('background');
});
