/** The phone's Bluetooth Low Energy adapter. */
export interface Bluetooth {
  /** Shows no alert of its own. */
  start(): Promise<void>;
  /** The answer comes through `onState`. */
  checkState(): void;
  /** Asks the guest to switch it on. Ends when it is on; fails when the guest refuses or it can't be. */
  enable(): Promise<void>;
  /** "turning_on", "on", "turning_off", "off" or another text. Gives back the function that ends it. */
  onState(listener: (state: string) => void): () => void;
}
