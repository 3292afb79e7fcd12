/** A function takes only so many arguments. */
const CHUNK = 8192;

/** A full cart is sealed while the guest is pressing on: no call for each byte. */
export function toText(bytes: Uint8Array) {
  let letters = '';
  for (let at = 0; at < bytes.length; at += CHUNK)
    letters += Reflect.apply(String.fromCharCode, null, bytes.subarray(at, at + CHUNK));
  return btoa(letters);
}

export const toBytes = (text: string) => Uint8Array.from(atob(text), letter => letter.charCodeAt(0));
