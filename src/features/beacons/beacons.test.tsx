import { act, render } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { settle, startOfflineApp } from '@/app/testOfflineApp';
import { config } from '@/core/config/config';
import { setRoute } from '@/core/navigation/routerReducer';
import { routeTo } from '@/core/navigation/routeTo';
import { setAppState } from '@/core/session/appSettingsReducer';
import { getDeviceCoordinates } from '@/core/session/selectors';
import type { AppAction } from '@/core/state/Actions';
import { fakeRanging } from '@/platform/beaconRanging/beaconRanging.fake';
import { fakeBluetooth } from '@/platform/bluetooth/bluetooth.fake';
import { fakePosition } from '@/platform/position/position.fake';
import { BeaconsContainer } from './components/BeaconsContainer';
import { featureInBounds, pointInBounds } from './rules/mapBounds';
import { requestPermissions, watchPosition } from './state/geolocationActions';

jest.mock('@/platform/bluetooth/bluetooth', () => require('@/platform/bluetooth/bluetooth.fake'));
jest.mock('@/platform/beaconRanging/beaconRanging', () =>
  require('@/platform/beaconRanging/beaconRanging.fake'),
);

const wait = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

async function start() {
  const app = startOfflineApp();
  const tell = async (...actions: AppAction[]) => {
    for (const action of actions) {
      act(() => void app.store.dispatch(action));
      await wait();
    }
  };
  await tell(setAppState('active'), setRoute(routeTo('LoadingPage')));
  render(
    <Provider store={app.store}>
      <BeaconsContainer shouldBeaconsBeRendered />
    </Provider>,
  );
  await wait();
  expect(fakePosition.asked).toBe(0);
  await tell(setRoute(routeTo('ZefStartPage')));
  return { ...app, tell, leaveAndReturn: () => tell(setAppState('background'), setAppState('active')) };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'android');
  fakePosition.reset();
  fakeBluetooth.reset();
  fakeRanging.near = [];
});

it('reports the brand’s beacons, the frequent ones each scan and the rare ones every two minutes', async () => {
  const { sent, leaveAndReturn } = await start();
  const [uuid] = JSON.parse(config.beacons);
  const reports = async (ms: number) => (
    await wait(ms),
    sent.splice(0).map(({ line, body }) => [line, JSON.parse(String(body))])
  );
  const report = (major: number) => ['POST /beacon', [{ uuid, id: uuid, major, rssi: -60 }]];
  fakeRanging.near = [
    ...[10, 1, 5].map(major => ({ uuid, major, rssi: -60 })),
    { uuid: uuid.toUpperCase(), major: 1 },
  ];

  expect(await reports(10_000)).toEqual([report(1), report(10)]);
  expect(await reports(119_999)).toEqual(Array(5).fill(report(10)));
  expect(await reports(1)).toEqual([report(1), report(10)]);
  await leaveAndReturn();
  expect([fakeRanging.scanPeriod, fakePosition.asked]).toEqual([10_000, 1]);
});

it('leaves Bluetooth alone when the guest refuses its use', async () => {
  fakeBluetooth.allowed = false;
  await start();
  expect([fakeRanging.scanPeriod, fakeBluetooth.asked]).toEqual([null, 0]);
});

it('ranges nothing without the location, and asks once', async () => {
  fakePosition.answer = 'denied';
  const { tell } = await start();
  await tell(setRoute(routeTo('LoadingPage')), setRoute(routeTo('ZefStartPage')));
  expect([fakeRanging.scanPeriod, fakeBluetooth.asked, fakePosition.asked]).toEqual([null, 0, 1]);
});

it('ends a start that waits for Bluetooth when the app leaves', async () => {
  let agree = () => {};
  fakeBluetooth.answer = () => new Promise(resolve => (agree = resolve));
  const { tell } = await start();
  await tell(setAppState('background'));
  agree();
  await wait();
  expect(fakeRanging.scanPeriod).toBeNull();
  await tell(setAppState('active'));
  agree();
  await wait();
  expect([fakeRanging.scanPeriod, fakeRanging.listeners.size]).toEqual([10_000, 1]);
});

it('takes a refusal, also a late one, until the guest switches Bluetooth on', async () => {
  let refuse = () => {};
  fakeBluetooth.answer = () => new Promise((_, reject) => (refuse = reject));
  const { tell, leaveAndReturn } = await start();
  await tell(setAppState('background'));
  refuse();
  await tell(setAppState('active'));
  await leaveAndReturn();
  expect([fakeBluetooth.asked, fakeRanging.scanPeriod]).toEqual([1, null]);

  fakeBluetooth.reset();
  ['turning_on', 'on'].forEach(fakeBluetooth.set);
  await wait();
  expect(fakeRanging.scanPeriod).toBe(10_000);
  fakeBluetooth.set('turning_off');
  expect(fakeRanging.scanPeriod).toBeNull();
});

it('keeps the position by one watch, whoever began it', async () => {
  const { store } = startOfflineApp();
  const onDenied = jest.fn();
  const watchesAfter = async (action: AppAction) => (
    store.dispatch(action),
    await settle(),
    fakePosition.watchers.size
  );

  fakePosition.answer = 'blocked';
  expect(await watchesAfter(requestPermissions('fine', { onDenied }))).toBe(0);
  expect(onDenied).toHaveBeenCalledTimes(1);
  fakePosition.answer = 'granted';
  expect(await watchesAfter(requestPermissions())).toBe(0);
  expect(
    await watchesAfter({ type: 'proximiio::SET_MAP_INITIALIZED', payload: { mapInitialized: false } }),
  ).toBe(0);
  expect(await watchesAfter(requestPermissions('fine', {}))).toBe(1);
  expect(await watchesAfter(watchPosition())).toBe(1);
  fakePosition.moveTo({ latitude: 60.1699, longitude: 24.9384 });
  expect(getDeviceCoordinates(store.getState())).toBe('60.1699:24.9384');
});

it('knows what lies on an indoor map', () => {
  const map = { map: { bounds: { ne: [25, 61], sw: [24, 60] } } };
  const line = (end: number[]) => ({ geometry: { coordinates: [[24.1, 60.1], end] } });
  expect([pointInBounds(map, 24.5, 60.5), pointInBounds(map, 60.5, 24.5)]).toEqual([true, false]);
  expect([featureInBounds(map, line([24.9, 60.9])), featureInBounds(map, line([26, 60.9]))]).toEqual([
    true,
    false,
  ]);
});
