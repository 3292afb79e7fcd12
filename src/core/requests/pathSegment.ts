/**
 * An id from outside as one segment of an address's path: it can't lead to another address. "." and ".." would,
 * however they are written, so nothing is left of them.
 */
export function pathSegment(id: string | number) {
  // Half a character can't be encoded. It goes first, since it may stand between the dots.
  const whole = String(id).replace(/[\uD800-\uDFFF]/gu, '');
  return /^\.{1,2}$/.test(whole) ? '' : encodeURIComponent(whole);
}
