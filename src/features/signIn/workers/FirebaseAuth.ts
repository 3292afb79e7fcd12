import type { Provider, SignInResult } from '@/platform/signInProviders/contract';
import { signInProviders } from '@/platform/signInProviders/signInProviders';
import { FacebookAuth } from './FacebookAuth';
import { GoogleAuth } from './GoogleAuth';

type FirebaseUser = { firebaseUserId: string | null; firebaseAuthToken: string };

/** Exchanges a sign-in with Google or Facebook for one user, whose token the platform can check. */
export const FirebaseAuth = {
  AUTH_PROVIDER: { GOOGLE: 'google', FACEBOOK: 'facebook' } satisfies Record<string, Provider>,

  isAuthenticated: () => signInProviders.firebase.isSignedIn(),
  getAuthToken: () => signInProviders.firebase.getIdToken(),
  getId: (result: SignInResult) => result.user?.uid ?? null,
  signIn: (tokens: readonly string[], provider: Provider) =>
    signInProviders.firebase.signInWithCredential(provider, tokens),

  async getFirebaseUserByGoogle(): Promise<FirebaseUser> {
    const { idToken, accessToken } = await GoogleAuth.signIn();
    return exchange([idToken, accessToken], FirebaseAuth.AUTH_PROVIDER.GOOGLE);
  },

  async getFirebaseUserByFacebook(): Promise<FirebaseUser> {
    const token = await FacebookAuth.signIn();
    if (!token) throw new Error('Facebook gave no access token');
    return exchange([token.accessToken], FirebaseAuth.AUTH_PROVIDER.FACEBOOK);
  },

  /** Google and Facebook stay signed in. */
  async signOut() {
    if (FirebaseAuth.isAuthenticated()) await signInProviders.firebase.signOut();
  },
};

async function exchange(tokens: string[], provider: Provider): Promise<FirebaseUser> {
  const result = await FirebaseAuth.signIn(tokens, provider);
  return { firebaseUserId: FirebaseAuth.getId(result), firebaseAuthToken: await FirebaseAuth.getAuthToken() };
}
