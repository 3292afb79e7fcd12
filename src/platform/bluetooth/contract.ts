/** The phone's Bluetooth Low Energy adapter. */
export interface Bluetooth {
  /** Whether the app may use it; asks the guest where the phone wants that. It comes first, and never fails. */
  requestPermission(): Promise<boolean>;
  /** Shows no alert of its own. */
  start(): Promise<void>;
  /** The answer comes through `onState`. */
  checkState(): void;
  /** Asks the guest to switch it on. Ends when it is on; fails when the guest refuses or it can't be. */
  enable(): Promise<void>;
  /** "turning_on", "on", "turning_off", "off" or another text. Gives back the function that ends it. */
  onState(listener: (state: string) => void): () => void;
}
