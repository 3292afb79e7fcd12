/*
 * Exchanges the tokens of Google or Facebook for a Firebase user, and then hands out Firebase's
 * own ID token. The methods share one auth instance: signing in sets its current user, and signing
 * out clears it.
 */
import {
  FacebookAuthProvider,
  GoogleAuthProvider,
  initializeAuth,
  inMemoryPersistence,
  signInWithCredential,
  signOut,
} from 'firebase/auth';
import type { FirebaseAuthService } from '../../signInProviders/contract';
import { firebaseApp } from '../firebaseApp';

/** In memory: the platform's own session is what lasts, and the client would store its tokens in the clear. */
const auth = initializeAuth(firebaseApp(), { persistence: inMemoryPersistence });

export const firebaseAuth: FirebaseAuthService = {
  isSignedIn: () => auth.currentUser !== null,
  async getIdToken() {
    if (!auth.currentUser) throw new Error('Nobody is signed in');
    return auth.currentUser.getIdToken();
  },
  async signInWithCredential(provider, [first, second]) {
    // Google's pair is the ID token and then the access token, so an access token alone is refused
    // here.
    if (!first) throw new Error('The credential has no token');
    const credential =
      provider === 'google'
        ? GoogleAuthProvider.credential(first, second)
        : FacebookAuthProvider.credential(first);
    const { user } = await signInWithCredential(auth, credential);
    return { user: { uid: user.uid } };
  },
  signOut: () => signOut(auth),
};
