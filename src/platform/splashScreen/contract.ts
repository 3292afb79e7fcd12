/** The launch picture that the phone shows until the app has something to draw. */
export interface SplashScreen {
  /** Keeps the picture up until `hide`; call it before the first drawing. */
  keep(): void;
  hide(): void;
}
