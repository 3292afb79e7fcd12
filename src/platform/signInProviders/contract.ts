/**
 * Describes the outside sign-in services as the app uses them. Google and Facebook each hand out
 * tokens, and `signInWithCredential` takes tokens with the provider's name and gives a user.
 */
export type Provider = 'google' | 'facebook';

export interface SignInResult {
  user: { uid: string } | null;
}

export interface FirebaseAuthService {
  isSignedIn(): boolean;
  /** Rejects when nobody is signed in. */
  getIdToken(): Promise<string>;
  signInWithCredential(provider: Provider, tokens: readonly string[]): Promise<SignInResult>;
  signOut(): Promise<void>;
}

export interface GoogleUser {
  idToken: string;
  accessToken: string;
}

export interface GoogleSignInService {
  hasPlayServices(): Promise<boolean>;
  configure(settings: { iosClientId?: string; forceConsentPrompt?: boolean }): void;
  isSignedIn(): Promise<boolean>;
  revokeAccess(): Promise<void>;
  signOut(): Promise<void>;
  /**
   * Null means that there is no user, so check before reading the tokens.
   */
  signIn(): Promise<GoogleUser | null>;
}

export interface FacebookLoginService {
  getCurrentAccessToken(): Promise<{ accessToken: string } | null>;
  logOut(): void;
  setLoginBehavior(behavior: 'web_only'): void;
  /**
   * A cancelled login resolves too: look at `isCancelled` before asking for the token.
   */
  logInWithPermissions(permissions: readonly string[]): Promise<{ isCancelled: boolean }>;
  /**
   * A failure can come as `error` in a resolved answer, and `email` may be missing.
   */
  graphRequest(path: string, fields: string): Promise<{ error?: unknown; email?: string }>;
}

/** The outside services by which a guest can prove who they are. */
export interface SignInProviders {
  firebase: FirebaseAuthService;
  google: GoogleSignInService;
  facebook: FacebookLoginService;
}
