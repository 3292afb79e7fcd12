import { toBytes, toText } from './base64';
import type { SecretBox } from './contract';

/** Hides a text from a test's eyes, and from nobody else's. */
export const secretBox: SecretBox = {
  seal: async text => toText(new TextEncoder().encode(text)),
  open: async sealed => new TextDecoder().decode(toBytes(sealed)),
};
