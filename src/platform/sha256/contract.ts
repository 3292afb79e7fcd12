/** The SHA-256 digest of a text (UTF-8), in lower-case hexadecimal. */
export type Sha256 = (text: string) => string;
