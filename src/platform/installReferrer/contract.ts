/** Where the guest came from when installing the app, as the app store tells it. */
export interface InstallReferrer {
  /** Null when there is none, or when it was forgotten. */
  getReferrer(): Promise<string | null>;
  /** For good: also after a sign-out, which empties the app's storage. */
  deleteReferrer(): Promise<void>;
}
