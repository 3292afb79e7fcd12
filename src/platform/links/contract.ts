/** Addresses that lead out of the app, and those that lead into it. */
export interface Links {
  /** Opens a web page or another app. Rejects when nothing can open the address, and always for code
   * in an address (`javascript:`, `data:`). */
  open(url: string): Promise<void>;
  /**
   * Opens an address that needs another app, and rejects unless that has taken it. There is no asking first:
   * phones answer only for the schemes that a build has declared, and the server may name any.
   */
  openApp(url: string): Promise<void>;
  dial(phoneNumber: string): Promise<void>;
  /** The link that launched the app, or null. Browsers and iOS tell it only once. */
  getInitialUrl(): Promise<string | null>;
  /** Links that arrive while the app runs; gives back the function that ends the subscription. */
  onUrl(listener: (url: string) => void): () => void;
  /** The app's own page in the phone's settings; a browser has none and does nothing. */
  openAppSettings(): Promise<void>;
}
