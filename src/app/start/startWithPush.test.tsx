import { act, renderAsync, waitFor } from '@testing-library/react-native';
import { registerRootComponent } from 'expo';
import { Platform } from 'react-native';
import { init } from '@/core/session/appActions';
import { selectUserRedirectPn } from '@/features/notifications/state/pushNotificationReducer';
import { fakeAppState } from '@/platform/appState/appState.fake';
import { fakePhone } from '@/platform/realServices/push/nativePush.fake';
import { createAppStore } from '../store/createAppStore';
import { startTestApp } from '../testApp';
import { launchTimes } from './launchTimes';
import { start } from './start';

jest.mock('@/platform/realServices/linkedServices', () => ({
  linkedServices: { push: require('@/platform/realServices/push/firebasePush').createFirebasePush },
}));
jest.mock(
  '@react-native-firebase/messaging',
  () => require('@/platform/realServices/push/nativePush.fake').fakeMessaging,
);
jest.mock(
  'expo-notifications',
  () => require('@/platform/realServices/push/nativePush.fake').fakeNotifications,
);
jest.mock('expo', () => ({ ...jest.requireActual('expo'), registerRootComponent: jest.fn() }));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/core/config/buildEnvironment', () => ({
  readBuildEnvironment: () => ({ SERVER_URL: require('@/core/config/config').config.apiUrl }),
  announceMissingSettings() {},
}));
jest.mock('@/platform/appState/appState', () => require('@/platform/appState/appState.fake'));
jest.mock('@/platform/installReferrer/installReferrer', () =>
  require('@/platform/installReferrer/installReferrer.web'),
);
jest.mock('./cacheImages');
// Of all pages only the first: it begins the session, and tells which one would follow.
const mockResetTo = jest.fn();
jest.mock('../shell/TavleroApp', () => {
  const { LoadingPage } = require('./LoadingPage');
  const route = { title: 'LoadingPage' };
  const navigator = { resetTo: (next: object) => mockResetTo(next), getCurrentRoutes: () => [route] };
  return { TavleroApp: () => <LoadingPage route={route} navigator={navigator} /> };
});
jest.mock('@/platform/links/links', () => require('@/platform/links/links.fake'));
jest.mock('@/platform/uuid/uuid', () => require('@/platform/uuid/uuid.web'));
jest.mock('../store/createAppStore', () => ({
  createAppStore: jest.fn(jest.requireActual('../store/createAppStore').createAppStore),
}));

const message = (tavlero: object) => ({
  data: { tavlero: JSON.stringify(tavlero), silentInForeground: 'false', silentInBackground: 'false' },
});
const soon = (check: () => void) => waitFor(check, { timeout: 20_000 });

it('is woken by a push, opened by its tap, and runs without a token or a permission until it gets them', async () => {
  const app = await startTestApp();
  const sent = jest.spyOn(global, 'fetch');
  const receipts = () => sent.mock.calls.flatMap(([url]) => /(\w+)\/received$/.exec(String(url))?.[1] ?? []);
  jest.replaceProperty(Platform, 'OS', 'android');
  Object.assign(launchTimes, { pause: 0, move: 0, drawn: 0 });
  Object.assign(fakePhone, { token: new Error('SERVICE_NOT_AVAILABLE'), allows: false });

  // Closed: no page is drawn.
  fakeAppState.set('background');
  start();
  const store: ReturnType<typeof createAppStore> = jest.mocked(createAppStore).mock.results[0]!.value;
  await fakePhone.asleep!({ data: { tavlero: '{' } });
  await fakePhone.asleep!(
    message({ type: 'orderstatus', pnId: 'n1', orderStatus: { orderId: '7', code: 'ready', timestamp: 1 } }),
  );
  expect([[...fakePhone.shown.keys()], receipts(), fakePhone.asked]).toEqual([['n1'], ['n1'], 0]);

  fakePhone.tap('n1');
  fakeAppState.set('active');
  const [Root] = jest.mocked(registerRootComponent).mock.lastCall!;
  const { unmountAsync } = await renderAsync(<Root />);
  await soon(() =>
    expect(mockResetTo).toHaveBeenCalledWith(expect.objectContaining({ title: 'ZefStartPage' })),
  );
  expect([selectUserRedirectPn(store.getState())?.id, fakePhone.asked]).toEqual(['n1', 1]);

  fakePhone.token = 'first';
  await act(async () => void store.dispatch(init({ noDataLoading: true })));
  act(() => fakePhone.refreshToken('second'));
  sent.mockClear();
  await act(async () => fakePhone.inFront!(message({ type: 'updateticketedcoupons', pnId: 'n2' })));
  await soon(() =>
    expect(sent).toHaveBeenCalledWith(
      expect.stringMatching(/\/coupons\/ticketed/),
      expect.objectContaining({ headers: expect.objectContaining({ 'Tavlero-FCM-Token': 'second' }) }),
    ),
  );
  await soon(() => expect([receipts(), fakePhone.asked]).toEqual([['n2'], 1]));

  act(() => fakeAppState.set('background'));
  await unmountAsync();
  await app.close();
}, 60_000);
