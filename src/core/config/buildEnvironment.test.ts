import { Platform } from 'react-native';
import { showAlert } from '@/platform/alert/alert';
import { announceMissingSettings } from './buildEnvironment';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const server = { SERVER_URL: 'https://server.test/user' };

it.each([
  ['ios', {}, false, ['SERVER_URL']],
  ['android', { ...server, NETWORK_SECRET: 'own' }, true, ['NETS_MERCHANT_ID']],
  ['android', { ...server, NETS_MERCHANT_ID: '1' }, true, ['NETWORK_SECRET']],
  ['android', server, false, []],
  ['web', {}, true, []],
] as const)('on %s, with %j, release: %s, says that it lacks %j', (system, environment, isRelease, names) => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(showAlert).mockClear();
  announceMissingSettings(environment, isRelease);
  expect(jest.mocked(showAlert).mock.calls.map(([, message]) => message?.split(' ')[0])).toEqual(names);
});
