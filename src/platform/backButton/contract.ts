/**
 * The phone's back key, and Back in a browser. The handler that came last is asked first; it returns true
 * when it has dealt with the press. When nobody has, the phone closes the app and the browser leaves.
 */
export interface BackButton {
  /** Gives back the function that removes the handler. */
  onPress(handler: () => boolean): () => void;
}
