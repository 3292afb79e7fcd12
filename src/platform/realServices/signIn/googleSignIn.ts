import { GoogleSignin } from '@react-native-google-signin/google-signin';
import type { GoogleSignInService } from '../../signInProviders/contract';

export const googleSignIn: GoogleSignInService = {
  hasPlayServices: () => GoogleSignin.hasPlayServices(),
  // Google gives an id token only to an app that names its web client. The package has no switch for the consent
  // prompt: it comes whenever access has been revoked.
  configure: ({ iosClientId }) =>
    GoogleSignin.configure({
      webClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID,
      ...(iosClientId && { iosClientId }),
    }),
  isSignedIn: async () => GoogleSignin.hasPreviousSignIn(),
  revokeAccess: async () => void (await GoogleSignin.revokeAccess()),
  signOut: async () => void (await GoogleSignin.signOut()),
  async signIn() {
    const { type } = await GoogleSignin.signIn();
    return type === 'success' ? GoogleSignin.getTokens() : null;
  },
};
