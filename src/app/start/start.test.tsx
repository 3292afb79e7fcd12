/* eslint import-x/order: off -- what is tested is loaded late, and the rule counts that as an import */
import { renderAsync, screen, waitFor } from '@testing-library/react-native';
import { registerRootComponent } from 'expo';

jest.mock('expo', () => ({ ...jest.requireActual('expo'), registerRootComponent: jest.fn() }));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/platform/links/links', () => require('@/platform/links/links.fake'));
jest.mock('@/platform/uuid/uuid', () => require('@/platform/uuid/uuid.web'));

// Every adapter imports one of these. The app is loaded only after they are watched.
const loaded: string[] = [];
const packages: string[] = require('../../../plugins/services').packagesBesides([]);
for (const name of [...packages, 'firebase/app', 'firebase/auth', 'firebase/database']) {
  jest.doMock(name, () => void loaded.push(name));
}
const { config } = require('@/core/config/config');
const { loggedEvents } = require('@/platform/analyticsServices/analyticsServices');
const { pushService } = require('@/platform/pushService/pushService');
const { startTestApp } = require('../testApp');
const { launchTimes } = require('./launchTimes');
const { start } = require('./start');
// The first page would load all of them, within the test's time.
require('../navigation/pageRegistry');

it('without the services’ native code starts on the stand-ins, and loads none of their packages', async () => {
  const app = await startTestApp();
  process.env.EXPO_PUBLIC_SERVER_URL = config.apiUrl;
  Object.assign(launchTimes, { pause: 0, move: 0, drawn: 0 });
  const fetch = jest.spyOn(global, 'fetch');

  start();
  const [Root] = jest.mocked(registerRootComponent).mock.calls[0]!;
  await renderAsync(<Root />);
  const opened = { name: 'view_opened', params: { scene_title: 'StartPage' } };
  await waitFor(() => expect(loggedEvents).toMatchObject([opened, opened]), { timeout: 20_000 });

  expect(fetch.mock.calls[0]?.[1]?.headers).toMatchObject({
    'Tavlero-FCM-Token': await pushService.getToken(),
  });
  expect(loaded).toEqual([]);
  await screen.unmountAsync();
  await app.close();
});
