import { linkedServices } from '../realServices/linkedServices';
import { randomUUID } from '../uuid/uuid';
import type { SignInProviders } from './contract';

/**
 * Stands in for the outside sign-in services inside the app: each guest is somebody new to them, and nothing
 * is kept. No server takes the tokens.
 */
let signedIn: { uid: string; token: string } | null = null;
let googleUser: { idToken: string; accessToken: string } | null = null;
let facebookToken: { accessToken: string } | null = null;

const standIns: SignInProviders = {
  firebase: {
    isSignedIn: () => signedIn !== null,
    async getIdToken() {
      if (!signedIn) throw new Error('Nobody is signed in');
      return signedIn.token;
    },
    async signInWithCredential(_provider, tokens) {
      // Looks at the first token alone, and only whether it is there: an empty list and an empty
      // first text are both refused.
      if (!tokens[0]) throw new Error('The credential has no token');
      signedIn = { uid: randomUUID(), token: randomUUID() };
      return { user: { uid: signedIn.uid } };
    },
    async signOut() {
      signedIn = null;
    },
  },
  google: {
    hasPlayServices: async () => true,
    configure() {},
    isSignedIn: async () => googleUser !== null,
    async revokeAccess() {},
    async signOut() {
      googleUser = null;
    },
    // The assignment is also the answer, so the caller gets the very object that is kept.
    signIn: async () => (googleUser = { idToken: randomUUID(), accessToken: randomUUID() }),
  },
  facebook: {
    getCurrentAccessToken: async () => facebookToken,
    logOut() {
      facebookToken = null;
    },
    setLoginBehavior() {},
    async logInWithPermissions() {
      facebookToken = { accessToken: randomUUID() };
      return { isCancelled: false };
    },
    graphRequest: async () =>
      facebookToken ? { email: 'guest@example.test' } : { error: 'Nobody is logged in' },
  },
};

/**
 * These are getters so that the link is looked up at each access, not once when the module loads.
 */
export const signInProviders: SignInProviders = {
  get firebase() {
    return linkedServices.firebaseAuth?.() ?? standIns.firebase;
  },
  get google() {
    return linkedServices.googleSignIn?.() ?? standIns.google;
  },
  get facebook() {
    return linkedServices.facebookLogin?.() ?? standIns.facebook;
  },
};
