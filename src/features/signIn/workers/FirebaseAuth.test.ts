import { Platform } from 'react-native';
import { signInProviders } from '@/platform/signInProviders/signInProviders';
import { FirebaseAuth } from './FirebaseAuth';

const { getFirebaseUserByGoogle: byGoogle, getFirebaseUserByFacebook: byFacebook, signOut } = FirebaseAuth;
const broken = new Error('Rikki');
const answers: Record<string, unknown> = {
  'google.isSignedIn': true,
  'google.signIn': { idToken: 'id', accessToken: 'access' },
  'facebook.getCurrentAccessToken': { accessToken: 'fb' },
  'facebook.logInWithPermissions': { isCancelled: false },
  'facebook.graphRequest': { email: 'aino@esimerkki.test' },
  'firebase.signInWithCredential': { user: { uid: 'u1' } },
  'firebase.getIdToken': 'token',
};

/** Makes every service give these answers, and tells what they were asked. */
function fakeServices(changes: Record<string, unknown> = {}) {
  const calls: string[] = [];
  for (const [name, service] of Object.entries(signInProviders)) {
    for (const method of Object.keys(service)) {
      service[method] = (...given: unknown[]) => {
        calls.push([method, ...given.flat().filter(value => typeof value === 'string')].join(' '));
        const answer = { ...answers, ...changes }[`${name}.${method}`];
        return answer instanceof Error ? Promise.reject(answer) : answer;
      };
    }
  }
  return calls;
}

afterEach(() => jest.restoreAllMocks());

it.each([
  [byGoogle, 'hasPlayServices, configure, isSignedIn, revokeAccess, signOut, signIn', 'google id access'],
  [
    byFacebook,
    'getCurrentAccessToken, logOut, setLoginBehavior web_only, logInWithPermissions public_profile email, ' +
      'graphRequest /me email, getCurrentAccessToken',
    'facebook fb',
  ],
])('%p begins without an account and ends with a user', async (signIn, steps, credential) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const calls = fakeServices();
  expect(await signIn()).toEqual({ firebaseUserId: 'u1', firebaseAuthToken: 'token' });
  expect(calls.join(', ')).toBe(`${steps}, signInWithCredential ${credential}, getIdToken`);
  fakeServices({ 'firebase.signInWithCredential': { user: null } });
  expect(await signIn()).toEqual({ firebaseUserId: null, firebaseAuthToken: 'token' });
});

it.each([
  ['google.hasPlayServices', broken, 'Rikki', byGoogle],
  ['google.signIn', null, 'Google signing in failed due to no user found!', byGoogle],
  ['facebook.logInWithPermissions', { isCancelled: true }, 'Cancelled by user', byFacebook],
  ['facebook.logInWithPermissions', broken, broken, byFacebook],
  ['facebook.graphRequest', {}, 'No email exists', byFacebook],
  ['firebase.signInWithCredential', broken, broken, byGoogle],
])('stops when %s answers %j', async (step, answer, failure, signIn) => {
  const calls = fakeServices({ [step]: answer });
  await expect(signIn()).rejects.toBe(failure);
  expect(calls.at(-1)).toContain(step.split('.')[1]);
});

it('signs out only somebody who is signed in, and fails as the service does', async () => {
  const calls = fakeServices();
  await signOut();
  expect(calls).toEqual(['isSignedIn']);
  fakeServices({ 'firebase.isSignedIn': true, 'firebase.signOut': broken });
  await expect(signOut()).rejects.toBe(broken);
});
