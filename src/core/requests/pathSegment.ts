/**
 * A text from outside as one segment of an address's path: it can't lead to another address. "." and ".." would,
 * however they are written, so nothing is left of them.
 */
export const pathSegment = (text: string) =>
  /^\.{1,2}$/.test(text) ? '' : encodeURIComponent(text.replace(/[\uD800-\uDFFF]/gu, ''));
