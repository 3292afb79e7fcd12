import { spawnSync } from 'node:child_process';
import { Platform } from 'react-native';
import { showAlert } from '@/platform/alert/alert';
import { linkedServices } from '@/platform/realServices/linkedServices';
import { announceMissingSettings } from './buildEnvironment';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const server = { SERVER_URL: 'https://server.test/user' };

afterEach(() => jest.restoreAllMocks());

it.each([
  ['ios', {}, false, ['SERVER_URL']],
  ['android', { ...server, NETWORK_SECRET: 'own' }, true, ['NETS_MERCHANT_ID']],
  ['android', { ...server, NETS_MERCHANT_ID: '1' }, true, ['NETWORK_SECRET']],
  ['android', server, false, []],
  ['web', {}, true, []],
] as const)('on %s, with %j, release: %s, says that it lacks %j', (system, environment, isRelease, names) => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(linkedServices, 'hasFirebase').mockReturnValueOnce(true);
  jest.mocked(showAlert).mockClear();
  announceMissingSettings(environment, isRelease);
  expect(jest.mocked(showAlert).mock.calls.map(([, message]) => message?.split(' ')[0])).toEqual(names);
});

it.each([
  ['android', 'GOOGLE_SERVICES_JSON'],
  ['ios', 'GOOGLE_SERVICES_PLIST'],
] as const)('a release for %s without Firebase says that it lacks %s', (system, name) => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.spyOn(console, 'error').mockImplementation();
  announceMissingSettings({ ...server, NETWORK_SECRET: 'own', NETS_MERCHANT_ID: '1' }, true);
  expect(showAlert).toHaveBeenLastCalledWith('Build settings', expect.stringMatching(`^${name} is not set`));
});

it.each([
  ['for guests', {}, true],
  ['for guests', { NETWORK_SECRET: 'own' }, false],
  ['for developers', { EXPO_PUBLIC_GALLERY: '1' }, false],
])('the bundler of a build %s, with %j, says that it lacks NETWORK_SECRET: %s', (_, environment, says) => {
  const env = { ...process.env, NETWORK_SECRET: '', EXPO_PUBLIC_GALLERY: '', ...environment };
  const { stderr, status } = spawnSync(process.execPath, ['metro.config.js'], { env, encoding: 'utf8' });
  expect([status, stderr.includes('NETWORK_SECRET is not set')]).toEqual([0, says]);
});
