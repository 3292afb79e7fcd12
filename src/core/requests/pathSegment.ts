/**
 * A text from outside as one segment of an address's path: it can't lead to another address. "." and ".." would,
 * however they are written, so nothing is left of them.
 */
export function pathSegment(text: string) {
  // Half a character can't be encoded. It goes first, since it may stand between the dots.
  const whole = text.replace(/[\uD800-\uDFFF]/gu, '');
  return /^\.{1,2}$/.test(whole) ? '' : encodeURIComponent(whole);
}
