/*
 * Runs the Firebase adapter with the real client library over a mocked fetch, from the token
 * exchange to the sign-out.
 */
import { firebaseAuth } from './firebaseAuth';

jest.mock('@react-native-firebase/app', () => ({
  getApp: () => ({ options: { apiKey: 'made-up', appId: 'app', projectId: 'project' } }),
}));

it.each([
  ['google', ['id', 'access'], 'id_token=id&access_token=access&providerId=google.com'],
  ['facebook', ['access'], 'access_token=access&providerId=facebook.com'],
] as const)(
  'exchanges the tokens of %s for a user, until the sign-out',
  async (provider, tokens, postBody) => {
    // One reply serves each request: the exchange takes the tokens from it, and the account lookup
    // that follows takes the user from `users`.
    const reply = { idToken: 'token', refreshToken: 'r', expiresIn: '3600', users: [{ localId: 'anna' }] };
    const sent = jest
      .spyOn(global, 'fetch')
      .mockResolvedValue({ ok: true, json: async () => reply } as Response);
    // The second row may get the same spy back, and `calls[0]` would then be the first row's
    // request.
    sent.mockClear();

    expect(await firebaseAuth.signInWithCredential(provider, tokens)).toEqual({ user: { uid: 'anna' } });
    expect(JSON.parse(String(sent.mock.calls[0]![1]!.body)).postBody).toContain(postBody);
    expect([firebaseAuth.isSignedIn(), await firebaseAuth.getIdToken()]).toEqual([true, 'token']);

    await firebaseAuth.signOut();
    expect(firebaseAuth.isSignedIn()).toBe(false);
    await expect(firebaseAuth.getIdToken()).rejects.toThrow('Nobody is signed in');
  },
);
