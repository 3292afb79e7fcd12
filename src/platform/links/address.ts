/**
 * The scheme of an address as a browser would read it ("https", "tel"), in lower case; nothing for a
 * relative one. Browsers pass over blanks and control characters, also inside the scheme.
 */
export function schemeOf(url: string): string | undefined {
  return /^([a-z][a-z\d+.-]*):/i.exec(url.replace(/[\u0000-\u0020]/g, ''))?.[1]?.toLowerCase();
}

export const isWebAddress = (url: string) => ['http', 'https'].includes(schemeOf(url) ?? '');

/** Addresses that are code, not a place. */
export const isCode = (url: string) =>
  ['javascript', 'data', 'vbscript', 'blob'].includes(schemeOf(url) ?? '');

/** Scheme, host and port of a web address; nothing for any other. */
export function siteOf(url: string) {
  try {
    return isWebAddress(url) ? new URL(url).origin : undefined;
  } catch {
    return undefined;
  }
}
