/** Encrypts short texts with a key that never leaves this device. */
export interface SecretBox {
  seal(text: string): Promise<string>;
  /** Rejects a text that this device has not sealed. */
  open(sealed: string): Promise<string>;
}
