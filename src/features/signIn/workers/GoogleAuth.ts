import { config } from '@/core/config/config';
import type { GoogleUser } from '@/platform/signInProviders/contract';
import { signInProviders } from '@/platform/signInProviders/signInProviders';

export const GoogleAuth = {
  get GOOGLE_CONFIG() {
    return { iosClientId: config.iosClientId, forceConsentPrompt: true };
  },

  /** Always begins without an account, so that the guest chooses anew. Fails with a text. */
  async signIn(): Promise<GoogleUser> {
    const { google } = signInProviders;
    let user: GoogleUser | null;
    try {
      await google.hasPlayServices();
      google.configure(GoogleAuth.GOOGLE_CONFIG);
      if (await google.isSignedIn()) {
        await google.revokeAccess();
        await google.signOut();
      }
      user = await google.signIn();
    } catch (error) {
      throw typeof error === 'object' && error !== null && 'message' in error ? error.message : error;
    }
    if (!user) throw 'Google signing in failed due to no user found!';
    return user;
  },
};
