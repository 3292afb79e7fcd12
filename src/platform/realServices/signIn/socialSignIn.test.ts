/*
 * Checks the Google and Facebook adapters through `signInProviders`, as the app reaches them. The
 * Google package is mocked whole, while Facebook's request classes are real and only the native
 * module beneath them is replaced.
 */
import { NativeModules, TurboModuleRegistry } from 'react-native';
import { signInProviders } from '../../signInProviders/signInProviders';

const mockGoogle = {
  configure: jest.fn(),
  signIn: jest.fn(),
  getTokens: async () => ({ idToken: 'id', accessToken: 'access' }),
};
jest.mock('@react-native-google-signin/google-signin', () => ({ GoogleSignin: mockGoogle }));
// The package's own request classes, which decide who is called back.
jest.mock('react-native-fbsdk-next', () => ({
  GraphRequest: jest.requireActual('react-native-fbsdk-next/src/FBGraphRequest').default,
  GraphRequestManager: jest.requireActual('react-native-fbsdk-next/src/FBGraphRequestManager').default,
}));
const startBatch = jest.fn();

beforeAll(() => {
  const linked = ['RNGoogleSignin', 'FBAppEventsLogger'];
  // The two linked names get an empty module and other names get null, as if their native code
  // were absent.
  jest.spyOn(TurboModuleRegistry, 'get').mockImplementation(name => (linked.includes(name) ? {} : null));
  NativeModules.FBGraphRequest = { start: startBatch };
});

it('gives both of Google’s tokens, and nobody when the guest turns back', async () => {
  const { google } = signInProviders;
  // Any type but "success" gives null, without asking for tokens.
  mockGoogle.signIn.mockResolvedValueOnce({ type: 'success' }).mockResolvedValueOnce({ type: 'cancelled' });
  expect(await google.signIn()).toEqual({ idToken: 'id', accessToken: 'access' });
  expect(await google.signIn()).toBeNull();
});

// Each reply is the argument list of the native callback: the batch's error, its result, then an
// [error, result] pair for each request. A failed batch has no pairs, so only the batch callback
// can answer.
it.each([
  ['an address', [null, {}, [[null, { email: 'a@b.test' }]]], { email: 'a@b.test' }],
  ['no address', [null, {}, [[null, { id: '1' }]]], {}],
  ['a refusal', [null, {}, [[{ code: 190 }, null]]], { error: { code: 190 } }],
  ['a batch that fails as a whole', [{ code: -1 }, null, null], { error: { code: -1 } }],
])('answers a Graph request after %s', async (_, reply, expected) => {
  startBatch.mockImplementation((_requests, _timeout, callback) => callback(...reply));
  expect(await signInProviders.facebook.graphRequest('/me', 'email')).toEqual(expected);
  expect(startBatch.mock.lastCall[0]).toMatchObject([
    { graphPath: '/me', config: { parameters: { fields: { string: 'email' } } } },
  ]);
});
